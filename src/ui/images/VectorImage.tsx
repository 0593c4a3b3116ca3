import { SvgUri } from 'react-native-svg';
import { SvgCssUri } from 'react-native-svg/css';

export type VectorImageProps = { uri: string; onError: () => void; styled?: boolean };

/** A phone's `Image` can't draw SVG. What reads style sheets takes long to load, so only a `styled` picture asks for it. */
export const VectorImage = ({ uri, onError, styled }: VectorImageProps) => {
  const Picture = styled ? SvgCssUri : SvgUri;
  return <Picture uri={uri} width="100%" height="100%" onError={onError} />;
};
