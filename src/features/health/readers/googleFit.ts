/*
 * Reads Google Fit kind by kind and collects one record for each kind that has data. The reads
 * share one try, so their order matters: a failure ends the run, and the records already added are
 * returned. The body-mass index comes last because it is worked out from the height and weight
 * read before it.
 */
import dayjs from 'dayjs';
import { log } from '@/core/log';
import { googleFit } from '@/platform/health/googleFit';
import { IndicatorId, type IndicatorRecord } from '../data/records';
import { localTime, since } from './time';

/**
 * Gives a number, not text: 1.7500001 becomes 1.75.
 */
const rounded = (value: number) => Number(value.toFixed(2));

/**
 * In January the read goes back to the first of the month; in other months it covers today.
 */
const firstDay = () => (dayjs().month() === 0 ? dayjs().startOf('month') : dayjs());

/** What Google Fit has since the start of a day. When a read fails, what was read before it. */
export const GetDataGoogleFit = async (start = firstDay()) => {
  const period = since(start);
  const records: IndicatorRecord[] = [];
  const add = (id: number, valor: IndicatorRecord['valor'], medida: string, at: Date | string, descripcion: string) =>
    records.push({ id, valor, medida, fecha: localTime(at), descripcion });

  try {
    const [height] = await googleFit.heights(period);
    if (height) add(IndicatorId.height, rounded(height.value), 'm', height.endDate, 'altura actual');

    // Looks back to the first of the month whatever the start is, and takes the last sample of the
    // list.
    const weight = (await googleFit.weights(since(dayjs().startOf('month')))).at(-1);
    if (weight) add(IndicatorId.weight, weight.value.toFixed(2), 'kg', weight.endDate, 'peso actual');

    const sleep = await googleFit.sleep(period);
    // The whole list is the value; its first entry gives the date.
    if (sleep[0]) add(IndicatorId.sleep, sleep, 'm', sleep[0].endDate, 'horas totales de sueño');

    const [distance] = await googleFit.dailyDistance(period);
    if (distance)
      add(IndicatorId.distance, distance.value.toFixed(2), 'm', distance.endDate, 'distancia total recorrida');

    const [calories] = await googleFit.dailyCalories(period);
    if (calories)
      add(IndicatorId.calories, calories.value.toFixed(2), 'kcal', calories.endDate, 'Calorias consumidas por dia');

    // Has its own period, so that an earlier start does not bring in another day's steps. The
    // record is dated with the moment the reading began.
    const [steps] = await googleFit.dailySteps(since(dayjs()));
    if (steps) add(IndicatorId.steps, steps.value, 'S/N', period.end, 'Contador de Pasos');

    // A height of 0 would make the division infinite. With 70 kg and 1.75 m the index is 70 /
    // 3.0625, about 22.86. The date is copied from the last record, which exists because the
    // weight has been added by now.
    if (weight && height?.value) {
      const description = 'IMC calculado mediante fórmula desde el app con peso y altura';
      add(
        IndicatorId.bodyMassIndex,
        rounded(weight.value / height.value ** 2),
        'S/N',
        records.at(-1)!.fecha,
        description,
      );
    }
  } catch {
    log('Google Fit could not be read to the end');
  }
  return records;
};
