import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { move } from '@/ui/layers/motion';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';

const length = 2000;

/** Leads to the introduction, which takes its place, so that going back never ends here. */
export default function SplashScreen() {
  const navigation = useNavigation();
  return <Splash onEnd={() => navigation.reset({ index: 0, routes: [{ name: 'Intro' }] })} />;
}

/** The logo fades in and grows. */
export function Splash({ onEnd }: { onEnd: () => void }) {
  const end = useEffectEvent(onEnd);
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(0.9));

  useEffect(() => {
    let left = false;
    move(opacity, 1, length);
    move(scale, 1, length, () => left || end());
    return () => {
      left = true;
    };
  }, [opacity, scale]);

  return (
    <View style={styles.field}>
      <Animated.View style={{ opacity, transform: [{ scale }] }}>
        <Drawing name="LogoHalboWhite" width={0.312 * W} height={0.312 * W} label="Mi Halbo" />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.HalboCeleste },
});
