import type { AggregateResult } from 'react-native-health-connect';
import {
  aggregateGroupByPeriod,
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  readRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import type { GoogleFit, Period } from './types';

// Google Fit's own interface takes no new apps, so its data are read where it shares them: in Health Connect.

/** Each needs its permission in app.config.ts. */
const kinds = ['Height', 'Weight', 'SleepSession', 'Distance', 'ActiveCaloriesBurned', 'Steps'] as const;

const oneDay = 86_400_000;

const shared = async () => ((await initialize()) ? getGrantedPermissions() : []);

/** The patient shares kind by kind, and reading one that he has not shared throws. */
const isShared = async (kind: (typeof kinds)[number]) => (await shared()).some(({ recordType }) => recordType === kind);

const between = ({ start, end }: Period) =>
  ({ operator: 'between', startTime: start.toISOString(), endTime: end.toISOString() }) as const;

const records = async <Kind extends 'Height' | 'Weight' | 'SleepSession'>(kind: Kind, period: Period) =>
  (await isShared(kind))
    ? (await readRecords(kind, { timeRangeFilter: between(period), ascendingOrder: true })).records
    : [];

const dailyTotals =
  <Kind extends 'Distance' | 'ActiveCaloriesBurned' | 'Steps'>(
    kind: Kind,
    totalOf: (day: AggregateResult<Kind>) => number,
  ) =>
  async (period: Period) => {
    if (!(await isShared(kind))) return [];
    // By duration the package would ask for steps in local times, which phones before Android 14 may refuse.
    const days = await aggregateGroupByPeriod({
      recordType: kind,
      timeRangeFilter: between(period),
      timeRangeSlicer: { period: 'DAYS', length: 1 },
    });
    // A day without data comes as zero.
    return days
      .map((day) => ({ value: totalOf(day.result), endDate: new Date(day.endTime) }))
      .filter(({ value }) => value > 0);
  };

export const googleFit: GoogleFit = {
  isAvailable: async () => (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE,
  storeLink: async () => {
    // Before Android 14 Health Connect is an app of its own, without which Google Fit shares nothing.
    const lacksProvider = (await getSdkStatus()) === SdkAvailabilityStatus.SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED;
    return `market://details?id=com.google.android.apps.${lacksProvider ? 'healthdata' : 'fitness'}`;
  },
  authorize: async () => {
    if (!(await initialize())) return false;
    // Asking takes the app from the front, also for what is shared already.
    if ((await Promise.all(kinds.map(isShared))).every(Boolean)) return true;
    return (await requestPermission(kinds.map((recordType) => ({ accessType: 'read', recordType })))).length > 0;
  },
  isAuthorized: async () => (await shared()).length > 0,
  heights: async (period) =>
    (await records('Height', period)).map(({ height, time }) => ({ value: height.inMeters, endDate: new Date(time) })),
  weights: async (period) =>
    (await records('Weight', period)).map(({ weight, time }) => ({
      value: weight.inKilograms,
      endDate: new Date(time),
    })),
  // Sessions are found by their start, and a night starts on the day before.
  sleep: async ({ start, end }) =>
    (await records('SleepSession', { start: new Date(start.getTime() - oneDay), end }))
      .filter(({ endTime }) => new Date(endTime) > start)
      .map(({ startTime, endTime, stages }) => ({
        startDate: new Date(startTime).toISOString(),
        endDate: new Date(endTime).toISOString(),
        stages,
      })),
  dailyDistance: dailyTotals('Distance', (day) => day.DISTANCE.inMeters),
  dailyCalories: dailyTotals('ActiveCaloriesBurned', (day) => day.ACTIVE_CALORIES_TOTAL.inKilocalories),
  dailySteps: dailyTotals('Steps', (day) => day.COUNT_TOTAL),
};
