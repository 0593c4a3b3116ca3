import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { maximumAge, timeout } from './options';

export type Point = { latitude: number; longitude: number };

const fix = async (): Promise<Point> => {
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: maximumAge })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }));
  return { latitude: coords.latitude, longitude: coords.longitude };
};

/** One fix of low accuracy, at most 20 s old. Null when none comes within 20 s, or without the permission. */
export const currentPosition = () =>
  new Promise<Point | null>((resolve) => {
    const timer = setTimeout(() => resolve(null), timeout);
    fix()
      .then(resolve, () => resolve(null))
      .then(() => clearTimeout(timer));
  });
