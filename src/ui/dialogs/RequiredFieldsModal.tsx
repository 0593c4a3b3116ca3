import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { Dialog, dark, wide } from './Dialog';

type Props = {
  isVisible?: boolean;
  title?: string;
  items?: readonly string[];
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a form still lacks, a line each. */
export const RequiredFieldsModal = ({ isVisible, title, items = [], onClose, containerStyle }: Props) => (
  <Dialog
    isVisible={isVisible}
    title={title}
    titleStyle={styles.title}
    backdropStyle={[dark, containerStyle]}
    buttons={<HalboButton text="Aceptar" handleButtonClick={onClose} {...wide} />}
  >
    <Bullets items={items} />
  </Dialog>
);

export const Bullets = ({ items }: { items: readonly string[] }) => (
  <View role="list" style={styles.list}>
    {items.map((item, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two fields may lack the same thing
      <View role="listitem" key={place} style={styles.row}>
        <View style={styles.dot} />
        <HalboText text={item} textType={HalboTextType.BOOK} textStyle={styles.item} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  title: { fontSize: 18 },
  list: { alignSelf: 'stretch', gap: 8, marginTop: 15 },
  row: { flexDirection: 'row', gap: 10 },
  dot: { width: 8, height: 8, marginTop: 5, marginLeft: 4, borderRadius: 4, backgroundColor: Colors.HalboAzul },
  item: { fontSize: 14, lineHeight: 18 },
});
