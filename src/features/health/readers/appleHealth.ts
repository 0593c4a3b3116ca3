/*
 * Turns what HealthKit holds into indicator records and keeps the flag that says health data are
 * linked. A table pairs a kind and its unit with a read that runs when it is called, and the
 * reader walks that table one entry at a time, so a failing read costs its own record and no
 * other. Where there is no HealthKit, reading gives an empty list, and both authorising and
 * probing give false.
 */
import dayjs from 'dayjs';
import { writeDay } from '@/core/dates';
import { log } from '@/core/log';
import { healthKit } from '@/platform/health/healthKit';
import type { HealthKit, Period, Quantity, Sample } from '@/platform/health/types';
import { setSyncState } from '@/session/healthLink';
import { IndicatorId, type IndicatorRecord } from '../data/records';
import { aMonthAgo, localTime, networkTime, since } from './time';

// No screen offers Apple Health yet.

type Reading = Pick<IndicatorRecord, 'valor' | 'fecha'> | undefined;

/**
 * No sample gives undefined, which later drops the record. The date is the sample's end in the
 * phone's time unless another writer is passed, as the weight does with networkTime.
 */
const readingOf = (sample?: Sample, write: (moment: Date) => string = localTime): Reading =>
  sample && { valor: sample.value, fecha: write(sample.endDate) };

/**
 * The start bounds the weight directly and the height by its month, and it dates the sleep record.
 * The other kinds have periods of their own.
 */
const readsOf = (kit: HealthKit, start: dayjs.Dayjs): [id: number, medida: string, read: () => Promise<Reading>][] => {
  // Begins on 31 December of the year before, a day ahead of the calendar year.
  const thisYear = since(dayjs().startOf('year').subtract(1, 'day'));
  // One moment, taken before the reads begin, dates the kinds that carry no end date of their own.
  const fecha = networkTime(new Date());
  const newest = async (quantity: Quantity, period: Period, measuredOnly = false) =>
    (await kit.samples(quantity, period, { limit: 1, measuredOnly }))[0];

  const height = async () => {
    // Height becomes text with two decimals: 1.654 is sent as '1.65'.
    const sample = await newest('height', since(start.startOf('month')));
    return sample && { valor: sample.value.toFixed(2), fecha: localTime(sample.endDate) };
  };
  const dateOfBirth = async () => {
    // A missing date still gives a record, with an empty value, because the reading itself is an
    // object.
    const day = await kit.dateOfBirth();
    return { valor: day ? writeDay(dayjs(day)) : '', fecha };
  };
  const steps = async () => {
    // Keeps the first ten totals in the order in which the platform gives them. An empty list
    // gives no record.
    const valor = (await kit.dailyTotals('steps', thisYear)).slice(0, 10);
    return valor.length ? { valor, fecha } : undefined;
  };
  const sleep = async () => {
    // Reaches back a month and a day from today, whatever the start is.
    const valor = await kit.sleep(since(aMonthAgo()));
    return valor.length ? { valor, fecha: start.format('YYYY-MM-DD 00:00:00') } : undefined;
  };

  return [
    [IndicatorId.weight, 'kg', async () => readingOf(await newest('weight', since(start), true), networkTime)],
    [IndicatorId.height, 'm', height],
    [IndicatorId.biologicalSex, 'S/N', async () => ({ valor: await kit.biologicalSex(), fecha })],
    [IndicatorId.dateOfBirth, 'S/N', dateOfBirth],
    [IndicatorId.bloodType, 'S/N', async () => ({ valor: await kit.bloodType(), fecha })],
    [IndicatorId.heartRate, 'bpm', async () => readingOf(await newest('heartRate', thisYear))],
    [IndicatorId.distance, 'm', async () => readingOf((await kit.dailyTotals('distance', thisYear))[0])],
    [IndicatorId.steps, 'S/N', steps],
    [IndicatorId.bodyMassIndex, 'S/N', async () => readingOf(await newest('bodyMassIndex', since(dayjs(0))))],
    [IndicatorId.activeEnergy, 'S/N', async () => readingOf(await newest('activeEnergy', thisYear))],
    [IndicatorId.basalEnergy, 'S/N', async () => readingOf(await newest('basalEnergy', thisYear))],
    [IndicatorId.sleep, 'S/N', sleep],
  ];
};

/** What Apple Health has. A kind that is missing or can't be read is left out. */
export const GetDataAppleHealth = async (start = dayjs()) => {
  const records: IndicatorRecord[] = [];
  for (const [id, medida, read] of healthKit ? readsOf(healthKit, start) : []) {
    // The catch sits on the single read, so the loop goes on with the next kind.
    const reading = await read().catch(() => log(`Indicator ${id} could not be read`));
    if (reading) records.push({ id, valor: reading.valor, medida, fecha: reading.fecha, descripcion: 'no aplica' });
  }
  return records;
};

export const authorizeAppleHealth = async () => {
  // A refusal that throws and a missing kit both end as false. The flag is written only after a
  // grant, and before the caller hears of it.
  const granted = (await healthKit?.authorize().catch(() => false)) ?? false;
  if (granted) await setSyncState('isActivitySynced', true);
  return granted;
};

/**
 * Clears the flag and asks nothing of HealthKit.
 */
export const deauthorizeAppleHealth = () => setSyncState('isActivitySynced', false);

/**
 * Takes in lean mass and body fat too, which no read above uses: data of whatever kind are proof
 * enough.
 */
const probed: Quantity[] = [
  'weight',
  'height',
  'steps',
  'heartRate',
  'activeEnergy',
  'basalEnergy',
  'distance',
  'leanBodyMass',
  'bodyFat',
];

/** HealthKit never says whether reading is allowed: only data prove it. */
export const checkPermissionAppleActive = async () => {
  const kit = healthKit;
  if (!kit) return false;
  const ever = since(dayjs(0));
  // The answers are weighed by truthiness, so an empty text, no sample, a value of 0 or no nights
  // prove nothing.
  const probes: (() => Promise<unknown>)[] = [
    kit.dateOfBirth,
    kit.bloodType,
    kit.biologicalSex,
    ...probed.map((quantity) => async () => (await kit.samples(quantity, ever, { limit: 1 }))[0]?.value),
    async () => (await kit.sleep(ever)).length,
  ];
  // Runs one probe at a time and stops at the first that finds data. A rejected probe counts as
  // finding none.
  for (const probe of probes) if (await probe().catch(() => false)) return true;
  return false;
};
