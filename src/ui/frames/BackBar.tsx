import { Pressable, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';

const BackButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" onPress={() => onPress()} style={styles.button}>
    <Drawing name="FlechaIzquierda" width={24} height={24} color={Colors.HalboAzul} />
    <Txt variant="subtitle">Atrás</Txt>
  </Pressable>
);

/** Looks like the navigator's header, for a screen without one that decides itself what "Atrás" does. */
export const BackBar = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.bar}>
    <View style={styles.notch} />
    <BackButton onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    backgroundColor: Colors.HalboHeader,
  },
  // The navigator pads the screen below the notch; the bar's colour goes on up to the edge.
  notch: { position: 'absolute', left: 0, right: 0, top: -100, height: 100, backgroundColor: Colors.HalboHeader },
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
});
