import { SvgUri } from 'react-native-svg';

export type VectorImageProps = { uri: string; onError: () => void };

/** A phone's `Image` can't draw SVG. */
export const VectorImage = ({ uri, onError }: VectorImageProps) => (
  <SvgUri uri={uri} width="100%" height="100%" onError={onError} />
);
