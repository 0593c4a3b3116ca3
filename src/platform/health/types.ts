export type Period = { start: Date; end: Date };
export type Sample = { value: number; endDate: Date };
/** Times are ISO-8601 texts in UTC. Other fields are the phone's own, and go to the server as they are. */
export type SleepSession = { startDate: string; endDate: string };

/** Android's fitness data. Lists come oldest first, and are empty for a kind that the patient hasn't shared. */
export type GoogleFit = {
  isAvailable(): Promise<boolean>;
  /** Where to get what is missing; null where nothing can be installed. */
  storeLink(): Promise<string | null>;
  /** Asks for leave to read. True when any kind is shared. */
  authorize(): Promise<boolean>;
  /** False once the patient has taken back all that he shared, in the phone's settings too. */
  isAuthorized(): Promise<boolean>;
  /** In metres. */
  heights(period: Period): Promise<Sample[]>;
  /** In kilograms. */
  weights(period: Period): Promise<Sample[]>;
  /** The sessions that end in the period. */
  sleep(period: Period): Promise<SleepSession[]>;
  /** In metres. */
  dailyDistance(period: Period): Promise<Sample[]>;
  /** In kilocalories, without what the body burns at rest. */
  dailyCalories(period: Period): Promise<Sample[]>;
  /** The total of all sources, where each step counts once. */
  dailySteps(period: Period): Promise<Sample[]>;
};

/** In kilograms, metres, beats a minute and kilocalories. */
export type Quantity =
  | 'weight'
  | 'height'
  | 'heartRate'
  | 'distance'
  | 'steps'
  | 'bodyMassIndex'
  | 'activeEnergy'
  | 'basalEnergy'
  | 'leanBodyMass'
  | 'bodyFat';

/** Apple's health data. Lists come newest first. */
export type HealthKit = {
  authorize(): Promise<boolean>;
  samples(quantity: Quantity, period: Period, options: { limit: number; measuredOnly?: boolean }): Promise<Sample[]>;
  dailyTotals(quantity: Quantity, period: Period): Promise<(Sample & { startDate: Date })[]>;
  sleep(period: Period): Promise<SleepSession[]>;
  /** Empty when it is not known. */
  biologicalSex(): Promise<string>;
  bloodType(): Promise<string>;
  dateOfBirth(): Promise<Date | undefined>;
};
