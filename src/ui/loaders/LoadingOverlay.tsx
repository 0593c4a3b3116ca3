import { ActivityIndicator, type ColorValue, StyleSheet, View } from 'react-native';
import { useKeepAwake } from '@/platform/keepAwake';
import { Layer } from '@/ui/layers/Layer';
import { Colors } from '@/ui/theme/colors';
import { noOutline } from '@/ui/theme/styles';

type Props = { color?: ColorValue; size?: 'small' | 'large' | number };

export const Indicator = ({ color = Colors.HalboCeleste, size }: Props) => (
  <ActivityIndicator color={color} size={size} aria-label="Cargando" />
);

/** Takes the whole screen while something runs that must not be disturbed. The back key leaves it in place. */
export function LoadingOverlay({ tint, animated, ...indicator }: Props & { tint: ColorValue; animated?: boolean }) {
  useKeepAwake();
  return (
    <Layer level="spinner" animated={animated}>
      {/* Focusable, so that a screen reader is brought here and says what is going on. */}
      <View tabIndex={-1} aria-label="Cargando" role="status" style={[styles.veil, { backgroundColor: tint }]}>
        <View style={styles.plate}>
          <Indicator {...indicator} />
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  // The indicator is seen on whatever lies beneath.
  plate: { padding: 12, borderRadius: 999, backgroundColor: Colors.HalboBlanco },

  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', ...noOutline },
});
