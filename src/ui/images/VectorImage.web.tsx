import { Image, StyleSheet } from 'react-native';
import type { VectorImageProps } from './VectorImage';

export const VectorImage = ({ uri, onError }: VectorImageProps) => (
  <Image source={{ uri }} resizeMode="contain" onError={onError} style={StyleSheet.absoluteFill} />
);
