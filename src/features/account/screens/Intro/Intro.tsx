import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TrackEventUxCam } from '@/session/tracking';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { H, W } from '@/ui/theme/window';

const slides = [
  { id: 1, picture: 'IntroBanner1', title: 'Agenda y paga\n tus citas médicas' },
  { id: 2, picture: 'IntroBanner2', title: 'Pide tus medicinas y\n laboratorio a domicilio' },
  { id: 3, picture: 'IntroBanner3', title: 'Descubre los mejores\n planes para ti' },
] as const;
const last = slides.length - 1;
const side = Math.min(0.8 * W, 0.42 * H);

export function Intro({ handleOmitirClick }: { handleOmitirClick: () => void }) {
  const insets = useSafeAreaInsets();
  const carousel = useRef<ScrollView>(null);
  const [place, setPlace] = useState(0);
  const [begun, setBegun] = useState(false);
  useEffect(() => setBegun(true), []); // words and buttons don't wait for the pictures
  useEffect(() => TrackEventUxCam('Onboarding'), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width;
    const nearest = Math.round(position);
    if (Math.abs(position - nearest) <= 0.4) setPlace(nearest);
  };
  const next = () => carousel.current?.scrollTo({ x: (place + 1) * W, animated: true });

  return (
    <View style={[styles.page, { paddingTop: insets.top + 24, paddingBottom: insets.bottom + 16 }]}>
      <ScrollView
        ref={carousel}
        style={styles.carousel}
        contentContainerStyle={styles.slides}
        horizontal
        pagingEnabled
        tabIndex={0}
        aria-label="Lo que puedes hacer con Mi Halbo"
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={16}
      >
        {slides.map(({ id, title, picture }) => (
          <View key={id} style={styles.slide}>
            <HalboText text={title} textType={HalboTextType.MEDIUM} textStyle={styles.title} role="heading" />
            <View style={styles.picture}>{begun && <Drawing name={picture} width={side} height={side} />}</View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots} aria-hidden>
        {slides.map(({ id }, at) => (
          <View key={id} style={[styles.dot, at === place && styles.here]} />
        ))}
      </View>
      <HalboButton
        text={place === last ? 'Empezar' : 'Siguiente'}
        handleButtonClick={place === last ? handleOmitirClick : next}
      />
      <View style={styles.skip}>
        {place < last && (
          <HalboButton text="Omitir" buttonType={HalboButtonType.TERCIARY} handleButtonClick={handleOmitirClick} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: Colors.HalboBlanco },
  carousel: { width: W, flexGrow: 1 },
  slides: { flexGrow: 1 },
  slide: { flexGrow: 1, width: W, alignItems: 'center', justifyContent: 'space-evenly' },
  picture: { width: side, height: side },
  title: { fontSize: 24, lineHeight: 34, textAlign: 'center' },
  dots: { flexDirection: 'row', gap: 8, marginVertical: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.HalboGray, opacity: 0.5 },
  here: { backgroundColor: Colors.HalboCeleste, opacity: 1 },
  skip: { height: 0.15 * W, marginTop: 8 },
});
