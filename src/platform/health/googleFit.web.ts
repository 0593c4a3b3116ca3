import { Constant } from '@/core/settings';
import { fakePhone } from '../fakePhone';
import type { GoogleFit, Period } from './types';

// A browser has no fitness data. This source makes up a day's, so that the feature can be tried.

const hour = 3_600_000;
const madeUp = { height: 1.65, weight: 62, sleepHours: 7.5, distance: 4700, calories: 310, steps: 6540 };
export type FakeFitness = { available?: boolean; grants?: boolean; today?: Partial<typeof madeUp> };

const grants = async () => fakePhone().fitness?.grants ?? true;
const today = () => fakePhone().fitness?.today ?? madeUp;
const samplesOf =
  (kind: keyof typeof madeUp) =>
  async ({ end }: Period) => {
    const value = today()[kind];
    return value === undefined ? [] : [{ value, endDate: end }];
  };

export const googleFit: GoogleFit = {
  isAvailable: async () => fakePhone().fitness?.available ?? true,
  storeLink: async () => Constant.urlStoreApp,
  authorize: grants,
  isAuthorized: grants,
  heights: samplesOf('height'),
  weights: samplesOf('weight'),
  sleep: async (period) =>
    (await samplesOf('sleepHours')(period)).map(({ value, endDate }) => ({
      startDate: new Date(endDate.getTime() - value * hour).toISOString(),
      endDate: endDate.toISOString(),
    })),
  dailyDistance: samplesOf('distance'),
  dailyCalories: samplesOf('calories'),
  dailySteps: samplesOf('steps'),
};
