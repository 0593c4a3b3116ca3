import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { Circle, G, Rect, Svg } from '@/ui/drawings/svg';
import { lessMotion } from '@/ui/layers/motion';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';

type Props = {
  size: number;
  strokeWidth: number;
  /** Per cent. */
  progress: number;
  /** Milliseconds that the ring takes to reach a new `progress`. */
  duration: number;
  color?: string;
  frontColor?: string;
  backgroundColor?: string;
  text?: string;
  /** Of the inner disc, as a part of the ring's; without it the disc touches the stroke. */
  disc?: number;
};

/** How far a treatment has got, with its services in the middle: done/ordered. */
export function HalboCircleProgressBar({
  size,
  strokeWidth,
  progress,
  duration,
  color = Colors.HalboVerde,
  frontColor = Colors.HalboBlanco,
  backgroundColor,
  text = '0/0',
  disc,
}: Props) {
  const centre = size / 2;
  const radius = (size - strokeWidth) / 2;
  const ring = { cx: centre, cy: centre, r: radius, strokeWidth, fill: 'none' };
  return (
    <View
      role="progressbar"
      aria-label={`Avance ${text}`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={[styles.ring, { width: size, height: size }]}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
        <G transform={`rotate(-90 ${centre} ${centre})`}>
          <Circle {...ring} stroke={backgroundColor} />
          <Rect x={centre + radius - strokeWidth / 2} y={centre - 1} width={strokeWidth} height={2} fill={color} />
          <Arc {...ring} stroke={color} progress={progress} duration={duration} />
          <Circle {...ring} r={disc ? disc * radius : radius - strokeWidth} strokeWidth={0} fill={frontColor} />
        </G>
      </Svg>
      <Drawing name="Check" width={16} height={15} color={color} />
      {!!text && <HalboText text={text} textType={HalboTextType.MEDIUM} textStyle={styles.text} />}
    </View>
  );
}

type ArcProps = { cx: number; cy: number; r: number; strokeWidth: number; fill: string; stroke: string } & Pick<
  Props,
  'progress' | 'duration'
>;

/** The part that moves, drawn by itself so that nothing else is drawn again with it. */
function Arc({ progress, duration, ...circle }: ArcProps) {
  const [value] = useState(() => new Animated.Value(0));
  const [drawn, draw] = useState(0);
  useEffect(() => {
    const listener = value.addListener((now) => draw(now.value));
    Animated.timing(value, {
      toValue: progress,
      duration: lessMotion() ? 0 : duration,
      useNativeDriver: false,
    }).start();
    return () => value.removeListener(listener);
  }, [value, progress, duration]);
  const length = 2 * Math.PI * circle.r;
  return (
    <Circle {...circle} strokeLinecap="round" strokeDasharray={length} strokeDashoffset={length * (1 - drawn / 100)} />
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    boxShadow: '0 1px 2px rgba(10, 34, 64, 0.08)',
  },
  text: { marginTop: 1, fontSize: 12, color: Colors.HalboVerdeMuyOscuro },
});
