import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';

/** A page that only has something to say. */
export const page = StyleSheet.create({
  message: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 16, padding: 24 },
  title: { fontSize: 20, textAlign: 'center' },
  centred: { fontSize: 16, textAlign: 'center', color: Colors.HalboAzul },
});
