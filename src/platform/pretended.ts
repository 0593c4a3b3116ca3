import type { BiometricTrouble } from './biometrics';

/**
 * What a browser lacks of a phone. Journeys set it as `globalThis.halboPhone`, before the page loads or at any moment
 * after; what isn't set isn't there.
 */
export type PretendedPhone = {
  biometrics?: {
    kind?: 'Biometrics' | 'Face ID' | 'Touch ID';
    /** Why the sensor can't be used. */
    trouble?: BiometricTrouble;
    /** How the next checks end. Each one takes its answer from the list; when none is left, checks succeed. */
    answers?: (BiometricTrouble | 'success' | Promise<BiometricTrouble | 'success'>)[];
  };
  /** Called in place of opening the phone's settings of the app. */
  openSettings?: () => void;
};

declare global {
  var halboPhone: PretendedPhone | undefined;
}

export const pretended = (): PretendedPhone => globalThis.halboPhone ?? {};
