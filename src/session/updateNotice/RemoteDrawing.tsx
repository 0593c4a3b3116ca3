import { SvgUri } from 'react-native-svg';

/** A vector picture that the network keeps at an address. One that can't be had leaves its place empty. */
export const RemoteDrawing = ({ address, ...size }: { address: string; width: number; height: number }) => (
  <SvgUri uri={address} {...size} />
);
