import { Image } from 'react-native';

export const RemoteDrawing = ({ address, ...size }: { address: string; width: number; height: number }) => (
  <Image source={{ uri: address }} resizeMode="contain" style={size} aria-hidden />
);
