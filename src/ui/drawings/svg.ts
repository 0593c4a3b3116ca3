import { Circle, Ellipse, Line, Path, Polyline, Rect } from 'react-native-svg';

export { Circle, Ellipse, G, Path, Rect, Svg, Text } from 'react-native-svg';

/** The shapes that icons are made of, by the names they go by in their data. */
export const shapes = { circle: Circle, ellipse: Ellipse, line: Line, path: Path, polyline: Polyline, rect: Rect };
