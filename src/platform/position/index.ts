import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  type LocationObject,
} from 'expo-location';
import { maximumAge, timeout } from './options';

export type Point = { latitude: number; longitude: number };

const inTime = (finding: Promise<LocationObject | null>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<null>((resolve) => {
    timer = setTimeout(() => resolve(null), timeout);
  });
  return Promise.race([finding, tooLate]).finally(() => clearTimeout(timer));
};

const fix = async () => {
  const known = await inTime(getLastKnownPositionAsync({ maxAge: maximumAge }));
  if (known) return known;
  // Where the location is off, Android offers to switch it on. The time to read that isn't taken from the fix.
  await enableNetworkProviderAsync();
  return inTime(getCurrentPositionAsync({ accuracy: Accuracy.Balanced }));
};

/** One fix of low accuracy, at most 20 s old. Null when none comes within 20 s, or without the permission. */
export const currentPosition = async (): Promise<Point | null> => {
  const found = await fix().catch(() => null);
  return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
};
