import type { HealthKit } from './types';

/** Only an iPhone has one. */
export const healthKit: HealthKit | null = null;
