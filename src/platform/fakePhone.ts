import type { BiometricError } from './biometrics';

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
  /** Called in place of opening the phone's settings of the app. */
  openSettings?: () => void;
};

declare global {
  var halboPhone: FakePhone | undefined;
}

export const fakePhone = (): FakePhone => globalThis.halboPhone ?? {};
