import type { MapTarget, Region } from '@/platform/map';
import type { Point } from '@/platform/position';

export const defaultPoint: Point = { latitude: -2.1446093, longitude: -79.8991386 };
/** The whole country. */
export const MAPS_DEFAULT_REGION: Region = { ...defaultPoint, latitudeDelta: 5.17, longitudeDelta: 5.17 };

/** A few streets around a point. */
export const closeTo = ({ latitude, longitude }: Point, duration: number): MapTarget => ({
  region: { latitude, longitude, latitudeDelta: 0.007, longitudeDelta: 0.007 },
  duration,
});

/** The button over the map's upper edge, and below it a pin, which stands above its point. */
const belowControl = 102;

/** All of these points, none of them under the button. */
export const around = (points: Point[], padding: number): MapTarget => ({ points, padding, top: belowControl });
