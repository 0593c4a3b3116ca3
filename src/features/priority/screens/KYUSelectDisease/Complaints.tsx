import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IconButton } from '@/ui/buttons/CardButton';
import { Row } from '@/ui/frames/Row';
import { lessMotion } from '@/ui/layers/motion';
import { Txt } from '@/ui/text/Txt';

const complaints = [
  'Vómitos',
  'Malestar',
  'Cortes',
  'Gastritis',
  'Esguince',
  'Fracturas',
  'Deshidratación',
  'Infecciones',
  'Quemaduras',
  'Caídas/golpes',
  'Alergias',
  'Heridas',
];
const step = 100;

/** Examples of what the service treats. None is chosen. */
export function Complaints() {
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const scrollBy = (distance: number) =>
    strip.current?.scrollTo({ x: Math.max(0, offset.current + distance), animated: !lessMotion() });

  return (
    <Row gap={0}>
      <IconButton icon="FlechaIzquierda" label="Ver casos anteriores" onPress={() => scrollBy(-step)} />
      <ScrollView
        ref={strip}
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.x;
        }}
        contentContainerStyle={styles.words}
      >
        {complaints.map((word) => (
          <Txt key={word} bold tone="info" style={styles.word}>
            {word}
          </Txt>
        ))}
      </ScrollView>
      <IconButton icon="FlechaDerecha" label="Ver más casos" onPress={() => scrollBy(step)} />
    </Row>
  );
}

const styles = StyleSheet.create({ words: { gap: 24, paddingVertical: 12 }, word: { flexShrink: 0 } });
