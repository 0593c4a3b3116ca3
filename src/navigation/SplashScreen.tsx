import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';

const length = 2000;

/** The logo fades in and grows; the introduction then takes its place, so that going back never ends here. */
export default function SplashScreen() {
  const navigation = useNavigation();
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(0.9));

  useEffect(() => {
    let left = false;
    const goOn = () => left || navigation.reset({ index: 0, routes: [{ name: 'Intro' }] });
    AccessibilityInfo.isReduceMotionEnabled().then((less) => {
      if (less) return goOn();
      const grow = (value: Animated.Value) =>
        Animated.timing(value, { toValue: 1, duration: length, useNativeDriver: Platform.OS !== 'web' });
      Animated.parallel([grow(opacity), grow(scale)]).start(goOn);
    });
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
