import { StyleSheet, View } from 'react-native';
import { HalboText } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import type { Exhibits } from './exhibits';

const Palette = () => (
  <View style={styles.palette}>
    {Object.entries(Colors).map(([name, value]) => (
      <View key={name} style={styles.row}>
        <View style={[styles.swatch, { backgroundColor: value }]} />
        <HalboText text={name} textType="book" style={styles.name} textStyle={styles.text} />
        <HalboText text={value} textStyle={styles.text} />
      </View>
    ))}
  </View>
);

export const theme: Exhibits = { Colors: { 'by family': <Palette /> } };

const styles = StyleSheet.create({
  palette: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  swatch: { width: 44, height: 28, borderWidth: 1, borderColor: Colors.HalboGrey2, borderRadius: 4 },
  name: { flex: 1 },
  text: { fontSize: 14 },
});
