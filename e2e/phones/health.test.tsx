import { Platform } from 'react-native';
import type * as healthConnect from 'react-native-health-connect';
import { authorizeGoogleFit, deauthorizeGoogleFit } from '@/features/health/googleFitAccess';
import { GetDataAppleHealth } from '@/features/health/readers/appleHealth';
import { GetDataGoogleFit } from '@/features/health/readers/googleFit';

// The answers have the shapes that the two packages' native sides give.

const mockAt = (day: number, hour: number) => new Date(2024, 4, day, hour);
const iso = (day: number, hour: number) => mockAt(day, hour).toISOString();

jest.mock('react-native-health-connect', () => ({
  initialize: async () => true,
  getGrantedPermissions: jest.fn(),
  requestPermission: jest.fn(),
  revokeAllPermissions: jest.fn(),
  readRecords: jest.fn(),
  aggregateGroupByPeriod: jest.fn(),
}));
jest.mock('@kingstinct/react-native-healthkit', () => ({
  BiologicalSex: { notSet: 0, 1: 'female' },
  BloodType: { oNegative: 8 },
  CategoryValueSleepAnalysis: { 3: 'asleepCore' },
  ComparisonPredicateOperator: { notEqualTo: 5 },
  getBiologicalSexAsync: async () => 1,
  getBloodTypeAsync: async () => 8,
  getDateOfBirthAsync: async () => undefined,
  queryQuantitySamples: async (_: string, { unit, filter }: { unit: string; filter: { metadata?: object } }) => {
    const typedIn = filter.metadata ? [] : [{ quantity: 90, endDate: mockAt(20, 8) }];
    return unit === 'kg' ? [...typedIn, { quantity: 62, endDate: mockAt(20, 7) }] : [];
  },
  queryStatisticsCollectionForQuantity: async (kind: string) =>
    (kind.endsWith('StepCount') ? [3000, null, 4200] : []).map((quantity, index) => ({
      startDate: mockAt(18 + index, 0),
      endDate: mockAt(19 + index, 0),
      sumQuantity: quantity ? { quantity } : undefined,
    })),
  queryCategorySamples: async () => [{ startDate: mockAt(19, 23), endDate: mockAt(20, 6), value: 3 }],
}));

beforeEach(() => jest.useFakeTimers({ now: mockAt(20, 10) }));
afterEach(() => jest.useRealTimers());

if (Platform.OS === 'android') {
  const { getGrantedPermissions, requestPermission, revokeAllPermissions, readRecords, aggregateGroupByPeriod } =
    jest.requireMock<Record<keyof typeof healthConnect, jest.Mock>>('react-native-health-connect');

  test('linking again after an unlink asks for nothing that is held, and leaves nothing to lapse at the next start', async () => {
    getGrantedPermissions.mockResolvedValue([]);
    requestPermission.mockResolvedValueOnce([]); // the patient shares nothing
    expect(await authorizeGoogleFit()).toBe(false);
    requestPermission.mockImplementation(async (wanted) => {
      getGrantedPermissions.mockResolvedValue(wanted);
      return wanted;
    });
    expect(await authorizeGoogleFit()).toBe(true);
    await deauthorizeGoogleFit();
    expect(await authorizeGoogleFit()).toBe(true);
    expect(revokeAllPermissions).not.toHaveBeenCalled();
    expect(requestPermission).toHaveBeenCalledTimes(2);
  });

  test('Health Connect gives last night and the shared kinds; one that is not shared stops nothing', async () => {
    getGrantedPermissions.mockResolvedValue(
      ['SleepSession', 'Distance', 'Steps'].map((recordType) => ({ accessType: 'read', recordType })),
    );
    const sessions = [
      { startTime: iso(19, 14), endTime: iso(19, 15) },
      { startTime: iso(19, 23), endTime: iso(20, 6) },
    ];
    readRecords.mockImplementation(async (kind, { timeRangeFilter }) => {
      if (kind !== 'SleepSession') throw new Error('not shared');
      return { records: sessions.filter(({ startTime }) => startTime >= timeRangeFilter.startTime) };
    });
    aggregateGroupByPeriod.mockImplementation(async ({ recordType }) => {
      if (recordType === 'ActiveCaloriesBurned') throw new Error('not shared');
      const result = recordType === 'Steps' ? { COUNT_TOTAL: 4200 } : { DISTANCE: { inMeters: 0 } };
      return [{ result, startTime: '2024-05-20T00:00', endTime: '2024-05-20T10:00' }];
    });

    expect((await GetDataGoogleFit()).map(({ id, valor }) => [id, valor])).toEqual([
      [16, [{ startDate: iso(19, 23), endDate: iso(20, 6) }]],
      [3, 4200],
    ]);
  });
} else {
  test('HealthKit gives words for its codes, and the days with steps newest first', async () => {
    expect((await GetDataAppleHealth()).map(({ id, valor }) => [id, valor])).toMatchObject([
      [2, 62],
      [14, 'female'],
      [12, ''],
      [15, 'O-'],
      [3, [{ value: 4200 }, { value: 3000 }]],
      [16, [{ startDate: iso(19, 23), endDate: iso(20, 6), value: 'asleepCore' }]],
    ]);
  });
}
