import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** In a wide window the app stands in a frame of this size; on a phone it is the window. Read once, at start-up. */
export const W = width > 600 ? 412 : width;
export const H = width > 600 ? Math.min(height, 892) : height;
