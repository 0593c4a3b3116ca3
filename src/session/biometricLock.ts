import { BiometricType } from '@/core/settings';
import { storage } from '@/platform/storage';

const key = 'tipoBiometria';
let kind: string | null = null;

/**
 * The kind of sensor that unlocks the app, or none. Kept on the phone, and in memory as well: when the app leaves the
 * front, the cover must be up before anything has been read.
 */
export const biometricLock = {
  /** The cover is up: the screens beneath it must leave the lock as it is. */
  covered: false,
  get on() {
    return !!kind && kind !== BiometricType.None;
  },
  get kind() {
    return kind;
  },
  load: async () => {
    kind = await storage.get(key).catch(() => null);
  },
  choose: async (next: BiometricType) => {
    if (next === BiometricType.None) kind = next; // a lock comes off even where the storage fails
    await storage.set(key, next);
    kind = next;
  },
  forget: async () => {
    kind = null;
    await storage.remove(key);
  },
};
