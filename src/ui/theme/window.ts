import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** In a wide window the app stands in a frame of this size; on a phone it is the window. Read once, at start-up. */
export const W = width > 600 ? 412 : width;
export const H = width > 600 ? Math.min(height, 892) : height;

/** Letters that follow the width of the window, but never get smaller than on a phone 360 wide. */
export const fontSize = (fraction: number) => fraction * Math.max(W, 360);
