import { AccessibilityInfo, Animated } from 'react-native';
import { drawsNatively } from './device';

let less = false;
AccessibilityInfo.isReduceMotionEnabled().then((enabled) => {
  less = enabled;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (enabled) => {
  less = enabled;
});

/** Whether the patient has asked his device for less motion. */
export const lessMotion = () => less;

/** Moves a value in so many milliseconds, or at once for those who asked for less motion. */
export const move = (value: Animated.Value, toValue: number, duration: number, then?: () => void) =>
  Animated.timing(value, { toValue, duration: less ? 0 : duration, useNativeDriver: drawsNatively }).start(
    ({ finished }) => finished && then?.(),
  );
