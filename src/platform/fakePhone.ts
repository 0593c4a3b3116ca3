import type { BiometricError } from './biometrics';
import type { CalendarEvent } from './calendar';
import type { FakeFitness } from './health/googleFit.web';
import type { Permission, PermissionResult } from './permissions';
import type { Point } from './position';
import type { OpenedPush } from './push';

/**
 * What a browser lacks of a phone. Journeys set it as `globalThis.halboPhone`, before the page loads or at any moment
 * after; what isn't set isn't there.
 */
export type FakePhone = {
  biometrics?: {
    kind?: 'Biometrics' | 'Face ID' | 'Touch ID';
    /** Why the sensor can't be used. */
    error?: BiometricError;
    /** How the next checks end. Each one takes its answer from the list; when none is left, checks succeed. */
    answers?: (BiometricError | 'success' | Promise<BiometricError | 'success'>)[];
  };
  /** In place of the browser's own: whether each is held, and the answer when it is asked for ('granted' if unset). */
  permissions?: Partial<Record<Permission, { held?: boolean; answer?: PermissionResult }>>;
  /** In place of the browser's own position; null is no fix. */
  position?: Point | null | Promise<Point | null>;
  /** In place of the download of an event: tells whether it was saved. */
  calendarDialog?: (event: CalendarEvent) => boolean | Promise<boolean>;
  /** `newUser` has the device reported twice, as at its first registration; `opened` is the push that opened the app. */
  push?: { deviceId: string; newUser?: boolean; opened?: OpenedPush };
  /** Called in place of the store's rating dialog. */
  review?: () => void;
  /** Changes the made-up Google Fit, which is there without it too. A kind that `today` lacks has no data. */
  fitness?: FakeFitness;
  /** Called in place of opening the phone's settings of the app. */
  openSettings?: () => void;
};

declare global {
  var halboPhone: FakePhone | undefined;
}

export const fakePhone = (): FakePhone => globalThis.halboPhone ?? {};
