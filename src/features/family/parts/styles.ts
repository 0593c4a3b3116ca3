import { StyleSheet } from 'react-native';
import { fontSize } from '@/ui/theme/window';

export const styles = StyleSheet.create({
  title: { fontSize: fontSize(0.06) },
  text: { fontSize: 16, lineHeight: 21 },
  people: { gap: 12 },
});
