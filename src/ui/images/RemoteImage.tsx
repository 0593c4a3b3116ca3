import { useState } from 'react';
import { type DimensionValue, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Colors } from '@/ui/theme/colors';
import { VectorImage } from './VectorImage';

type Props = {
  uri: string | null | undefined;
  width: DimensionValue;
  height: DimensionValue;
  fit?: 'contain' | 'cover';
  /** An SVG, even if its address doesn't say so. */
  vector?: boolean;
  /** Drawn when there is no picture or it can't be loaded. */
  fallback?: DrawingName;
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** A bitmap or an SVG that the network keeps. It holds its place whether it comes or not. */
export function RemoteImage({
  uri,
  width,
  height,
  fit = 'contain',
  vector = /\.svg($|\?)/i.test(uri ?? ''),
  fallback = 'LogoHorizontal',
  label,
  style,
}: Props) {
  const [failedUri, setFailedUri] = useState<string | null>(null);
  const onError = () => setFailedUri(uri ?? null);
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      accessible={!!label}
      aria-hidden={!label || undefined}
      style={[styles.frame, { width, height }, style]}
    >
      {!uri || uri === failedUri ? (
        <Drawing name={fallback} width="100%" height="100%" color={Colors.HalboCeleste} />
      ) : vector ? (
        <VectorImage uri={uri} onError={onError} />
      ) : (
        <Image source={{ uri }} resizeMode={fit} onError={onError} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
