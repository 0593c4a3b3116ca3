import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { drawsNatively } from '@/ui/layers/device';
import { lessMotion } from '@/ui/layers/motion';
import { Drawing } from './Drawing';

/** Fills its place with a gift that waits to be tapped, or with what was in it. */
export function GiftPicture({ open }: { open: boolean }) {
  const [sway] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (lessMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(sway, {
        toValue,
        duration: 900,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: drawsNatively,
        isInteraction: false, // lists wait for interactions to end
      });
    const swaying = Animated.loop(Animated.sequence([to(1), to(0)]));
    swaying.start();
    return () => swaying.stop();
  }, [sway]);
  const scale = sway.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });
  return (
    <Animated.View style={[styles.fill, { transform: [{ scale }] }]}>
      <Drawing name={open ? 'giftwo' : 'gifOne'} width="100%" height="100%" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
