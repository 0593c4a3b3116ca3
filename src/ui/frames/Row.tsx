import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/ui/theme/colors';

type Props = ViewProps & {
  gap?: number;
  justify?: 'flex-start' | 'center' | 'space-between' | 'flex-end';
  /** Goes on in a second line where the window is narrow. */
  wrap?: boolean;
};

/** Things side by side, centred on one line. */
export const Row = ({ gap = 8, justify, wrap, style, ...view }: Props) => (
  <View {...view} style={[styles.row, { gap, justifyContent: justify }, wrap && styles.wrap, style]} />
);

/** Lines of text that take the room left in a `Row`. */
export const Column = ({ gap = 2, style, ...view }: ViewProps & { gap?: number }) => (
  <View {...view} style={[styles.column, { gap }, style]} />
);

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  wrap: { flexWrap: 'wrap' },
  column: { flex: 1 },
  divider: { alignSelf: 'stretch', height: 1, backgroundColor: Colors.HalboGrey2 },
});
