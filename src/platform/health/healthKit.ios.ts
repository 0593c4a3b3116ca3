import {
  BiologicalSex,
  BloodType,
  CategoryValueSleepAnalysis,
  ComparisonPredicateOperator,
  getBiologicalSexAsync,
  getBloodTypeAsync,
  getDateOfBirthAsync,
  queryCategorySamples,
  queryQuantitySamples,
  queryStatisticsCollectionForQuantity,
  requestAuthorization,
} from '@kingstinct/react-native-healthkit';
import type { HealthKit, Period } from './types';

const quantities = {
  weight: ['HKQuantityTypeIdentifierBodyMass', 'kg'],
  height: ['HKQuantityTypeIdentifierHeight', 'm'],
  heartRate: ['HKQuantityTypeIdentifierHeartRate', 'count/min'],
  distance: ['HKQuantityTypeIdentifierDistanceWalkingRunning', 'm'],
  steps: ['HKQuantityTypeIdentifierStepCount', 'count'],
  bodyMassIndex: ['HKQuantityTypeIdentifierBodyMassIndex', 'count'],
  activeEnergy: ['HKQuantityTypeIdentifierActiveEnergyBurned', 'kcal'],
  basalEnergy: ['HKQuantityTypeIdentifierBasalEnergyBurned', 'kcal'],
  leanBodyMass: ['HKQuantityTypeIdentifierLeanBodyMass', 'kg'],
  bodyFat: ['HKQuantityTypeIdentifierBodyFatPercentage', '%'],
} as const;
const sleepAnalysis = 'HKCategoryTypeIdentifierSleepAnalysis';

const bloodTypes: Partial<Record<BloodType, string>> = {
  [BloodType.aPositive]: 'A+',
  [BloodType.aNegative]: 'A-',
  [BloodType.bPositive]: 'B+',
  [BloodType.bNegative]: 'B-',
  [BloodType.abPositive]: 'AB+',
  [BloodType.abNegative]: 'AB-',
  [BloodType.oPositive]: 'O+',
  [BloodType.oNegative]: 'O-',
};

const during = ({ start, end }: Period) => ({ date: { startDate: start, endDate: end } });
const notTypedIn = {
  metadata: { withMetadataKey: 'HKWasUserEntered', operatorType: ComparisonPredicateOperator.notEqualTo, value: true },
};

export const healthKit: HealthKit | null = {
  authorize: () =>
    requestAuthorization({
      toRead: [
        ...Object.values(quantities).map(([identifier]) => identifier),
        sleepAnalysis,
        'HKCharacteristicTypeIdentifierDateOfBirth',
        'HKCharacteristicTypeIdentifierBloodType',
        'HKCharacteristicTypeIdentifierBiologicalSex',
        'HKQuantityTypeIdentifierDietaryEnergyConsumed',
        'HKWorkoutTypeIdentifier',
      ],
      toShare: [quantities.steps[0], quantities.heartRate[0]],
    }),
  samples: async (quantity, period, { limit, measuredOnly }) => {
    const [identifier, unit] = quantities[quantity];
    const filter = { ...during(period), ...(measuredOnly && notTypedIn) };
    const samples = await queryQuantitySamples(identifier, { filter, unit, limit, ascending: false });
    return samples.map(({ quantity: value, endDate }) => ({ value, endDate }));
  },
  dailyTotals: async (quantity, period) => {
    const [identifier, unit] = quantities[quantity];
    const days = await queryStatisticsCollectionForQuantity(
      identifier,
      ['cumulativeSum'],
      period.start,
      { day: 1 },
      { filter: during(period), unit },
    );
    return days
      .flatMap(({ sumQuantity, startDate, endDate }) =>
        sumQuantity && startDate && endDate ? { value: sumQuantity.quantity, startDate, endDate } : [],
      )
      .reverse();
  },
  sleep: async (period) =>
    (await queryCategorySamples(sleepAnalysis, { filter: during(period), limit: 0, ascending: false })).map(
      ({ startDate, endDate, value }) => ({
        startDate: startDate.toISOString(),
        endDate: endDate.toISOString(),
        value: CategoryValueSleepAnalysis[value],
      }),
    ),
  biologicalSex: async () => {
    const sex = await getBiologicalSexAsync();
    return sex === BiologicalSex.notSet ? '' : BiologicalSex[sex];
  },
  bloodType: async () => bloodTypes[await getBloodTypeAsync()] ?? '',
  dateOfBirth: () => getDateOfBirthAsync(),
};
