import { BiometricType } from '@/core/settings';
import { storage } from '@/platform/storage';

const key = 'tipoBiometria';
let kind: string | null = null;
let covered = false;
const waiting: (() => void)[] = [];

/**
 * The kind of sensor that unlocks the app, or none. Kept on the phone, and in memory as well: when the app leaves the
 * front, the cover must be up before anything has been read.
 */
export const biometricLock = {
  /** The cover is up: the screens beneath it must leave the lock as it is. */
  get covered() {
    return covered;
  },
  set covered(shown) {
    covered = shown;
    if (!shown) for (const goOn of waiting.splice(0)) goOn();
  },
  /** Whatever opens a screen of the phone's waits for this: it would lie over the cover, and spoil the finger's check. */
  whenUncovered: async () => {
    if (covered) await new Promise<void>((goOn) => waiting.push(goOn));
  },
  /** At a logout: what has waited was the last user's, and never opens. */
  dropWaiting: () => {
    waiting.length = 0;
  },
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
