/*
 * Runs both readers and the Apple probe against platform methods replaced by fakes. The clock
 * stands at 20 May 2024, 10:00, so that periods and dates can be compared exactly. The fakes sit
 * on shared objects that are filled again before each test, so a test may overwrite the methods it
 * cares about.
 */
import { googleFit } from '@/platform/health/googleFit';
import { healthKit } from '@/platform/health/healthKit';
import { checkPermissionAppleActive, GetDataAppleHealth } from './appleHealth';
import { GetDataGoogleFit } from './googleFit';

// The object must exist, as the readers give up at once when there is no kit. Its methods are
// filled in below.
jest.mock('@/platform/health/healthKit', () => ({ healthKit: {} }));

/**
 * Months count from zero, so 4 is May.
 */
const at = (day: number, hour: number) => new Date(2024, 4, day, hour);
const sample = (value: number, endDate = at(20, 8)) => ({ value, endDate });
const gives = <T>(value: T) => jest.fn(async () => value);
/**
 * Spans midnight and carries its dates as text, where samples carry Date objects.
 */
const night = { startDate: at(19, 23).toISOString(), endDate: at(20, 6).toISOString() };

beforeEach(() => {
  // Must come before the readers run, since they take the current time when called.
  jest.useFakeTimers({ now: at(20, 10) });
  // The height has a stray decimal to show the rounding, and there are two weights to show that
  // the last one wins.
  Object.assign(googleFit, {
    heights: gives([sample(1.7500001)]),
    weights: gives([sample(72, at(2, 8)), sample(70, at(18, 8))]),
    sleep: gives([night]),
    dailyDistance: gives([sample(1234.567)]),
    dailyCalories: gives([sample(300)]),
    dailySteps: gives([sample(4200)]),
  });
  // By default HealthKit answers without data, so nothing is proved until a test supplies some.
  Object.assign(healthKit!, {
    samples: gives([]),
    dailyTotals: gives([]),
    sleep: gives([]),
    biologicalSex: gives(''),
    bloodType: gives(''),
    dateOfBirth: gives(undefined),
  });
});
// Gives the real clock back, so that the frozen one does not outlast its test.
afterEach(() => jest.useRealTimers());

const ids = async () => (await GetDataGoogleFit()).map(({ id }) => id);

test('Google Fit gives one record a kind, in its unit, and the body-mass index', async () => {
  // The index, 70 / 1.75², rounds to 22.86. Its date is that of the steps, the record added just
  // before it.
  expect((await GetDataGoogleFit()).map(({ id, valor, medida, fecha }) => [id, valor, medida, fecha])).toEqual([
    [1, 1.75, 'm', '2024-05-20 08:00:00'],
    [2, '70.00', 'kg', '2024-05-18 08:00:00'],
    [16, [night], 'm', '2024-05-20 06:00:00'],
    [4, '1234.57', 'm', '2024-05-20 08:00:00'],
    [7, '300.00', 'kcal', '2024-05-20 08:00:00'],
    [3, 4200, 'S/N', '2024-05-20 10:00:00'],
    [13, 22.86, 'S/N', '2024-05-20 10:00:00'],
  ]);
  // In May the default start is today, so the period opens at midnight.
  expect(googleFit.sleep).toHaveBeenCalledWith({ start: at(20, 0), end: at(20, 10) });
  // Weights are asked for from the first of the month instead.
  expect(googleFit.weights).toHaveBeenCalledWith({ start: at(1, 0), end: at(20, 10) });
});

test('steps are always those of today, however far back the rest is read', async () => {
  // January is the month in which the default start moves back to the first, which sets the two
  // periods apart.
  jest.setSystemTime(new Date(2024, 0, 20, 10));
  await GetDataGoogleFit();
  expect(jest.mocked(googleFit.sleep).mock.lastCall?.[0].start).toEqual(new Date(2024, 0, 1));
  expect(jest.mocked(googleFit.dailySteps).mock.lastCall?.[0].start).toEqual(new Date(2024, 0, 20));
});

test('a missing kind gives no record, and a failure keeps what was read before it', async () => {
  // Without a height both record 1 and the index, record 13, are gone.
  googleFit.heights = gives([]);
  expect(await ids()).toEqual([2, 16, 4, 7, 3]);
  // Distance is read after weight and sleep, so those two stay and the later kinds are not
  // reached.
  googleFit.dailyDistance = () => Promise.reject(new Error('closed'));
  expect(await ids()).toEqual([2, 16]);
});

test('Apple Health skips a kind that fails or is missing, and goes on', async () => {
  // Twelve days, to show that the list is cut to ten.
  const days = Array.from({ length: 12 }, (_, ago) => ({ ...sample(1000 + ago), startDate: at(20 - ago, 0) }));
  Object.assign(healthKit!, {
    samples: async (kind: string) => {
      // Weight is the first read of the table, so the records that follow prove that the loop went
      // on.
      if (kind === 'weight') throw new Error('closed');
      return { height: [sample(1.654)], heartRate: [sample(61)] }[kind] ?? [];
    },
    dailyTotals: async (kind: string) => (kind === 'steps' ? days : []),
    dateOfBirth: gives(new Date(1980, 2, 5)),
  });
  // Empty texts for sex and blood type still make records 14 and 15, while kinds with an empty
  // list make none.
  expect((await GetDataAppleHealth()).map(({ id, valor, medida }) => [id, valor, medida])).toEqual([
    [1, '1.65', 'm'],
    [14, '', 'S/N'],
    [12, '05/03/1980', 'S/N'],
    [15, '', 'S/N'],
    [5, 61, 'bpm'],
    [3, days.slice(0, 10), 'S/N'],
  ]);
});

test('only data prove that Apple Health may be read', async () => {
  // The first probe rejects, which must count as no proof and not end the search.
  healthKit!.dateOfBirth = () => Promise.reject(new Error('not allowed'));
  expect(await checkPermissionAppleActive()).toBe(false);
  // Sleep is the last probe, so the search has to pass through the others to find it.
  healthKit!.sleep = gives([night]);
  expect(await checkPermissionAppleActive()).toBe(true);
});
