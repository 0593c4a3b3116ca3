// A browser draws vectors itself: without the phones' library the first load is 13 kB lighter.
export const Svg = 'svg';
export const G = 'g';
export const Path = 'path';
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const Rect = 'rect';
export const Text = 'text';
export const shapes = { circle: Circle, ellipse: Ellipse, line: 'line', path: Path, polyline: 'polyline', rect: Rect };
