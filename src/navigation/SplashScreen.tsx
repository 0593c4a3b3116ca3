import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { move } from '@/ui/layers/motion';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';

const length = 2000;

/**
 * The logo fades in and grows; the introduction then takes its place, so that going back never ends here. Who asked the
 * device for less motion starts there.
 */
export default function SplashScreen() {
  const navigation = useNavigation();
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(0.9));

  useEffect(() => {
    let left = false;
    const openIntro = () => left || navigation.reset({ index: 0, routes: [{ name: 'Intro' }] });
    move(opacity, 1, length);
    move(scale, 1, length, openIntro);
    return () => {
      left = true;
    };
  }, [navigation, opacity, scale]);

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
