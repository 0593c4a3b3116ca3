import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

type Props = Omit<LinearGradientProps, 'start' | 'end'> & {
  /** In degrees, as in CSS: 90 runs to the right, 180 down. */
  angle?: number;
};

export function Gradient({ angle = 180, ...gradient }: Props) {
  const x = Math.sin((angle * Math.PI) / 180) / 2;
  const y = -Math.cos((angle * Math.PI) / 180) / 2;
  return <LinearGradient {...gradient} start={{ x: 0.5 - x, y: 0.5 - y }} end={{ x: 0.5 + x, y: 0.5 + y }} />;
}
