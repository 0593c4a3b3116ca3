import { StyleSheet } from 'react-native';
import { letters } from '@/ui/theme/window';

export const styles = StyleSheet.create({
  title: { fontSize: letters(0.06) },
  text: { fontSize: 16, lineHeight: 21 },
  people: { gap: 12 },
});
