import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { drawsNatively } from '@/ui/layers/device';
import { lessMotion } from '@/ui/layers/motion';

/** HalboCita in its turning halo. */
export function AssistantAvatar({ size }: { size: number }) {
  const [turn] = useState(() => new Animated.Value(0));
  const focused = useIsFocused();
  useEffect(() => {
    if (!focused || lessMotion()) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 600,
        easing: Easing.linear,
        useNativeDriver: drawsNatively,
        isInteraction: false, // lists wait for interactions to end
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [focused, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View aria-hidden style={[styles.avatar, { width: size, height: size }]}>
      <Animated.View style={[styles.halo, { transform: [{ rotate }] }]}>
        <Drawing name="RadialHalbocita" width={size} height={size} />
      </Animated.View>
      <Drawing name="Halbocita" width={0.75 * size} height={0.75 * size} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The corners of the turning square must not widen the page.
  avatar: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  halo: { position: 'absolute', opacity: 0.6 },
});
