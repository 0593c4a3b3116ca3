/*
 * Checks the figures behind the statistics screen: bars and their spoken labels, the ring, the day
 * labels of a month and the top of the axis.
 */
import { scaleOf, statisticsOf } from './statistics';

/**
 * The date is the same for each day, so the weekday in a label can come only from its place in the
 * list.
 */
const day = (valorNumerico: number | null) => ({ fecha: '06/05/2024', valorNumerico, valorConFormato: null });
/**
 * Three of seven days is 42.86%, which the ring rounds to 43.
 */
const record = { valorTotal: null, totalDias: 7, diasMetasCumplidas: 3, valores: [day(5000), day(4999), day(null)] };

test('a day that equals the goal has reached it, and says so in words', () => {
  const { chart, ring } = statisticsOf({ ...record, semana: null }, 5000);
  expect(chart.bars.map(({ label }) => label)).toEqual([
    'Lun 06/05/2024: 5000, meta alcanzada',
    'Mar 06/05/2024: 4999',
    'Mié 06/05/2024: 0',
  ]);
  expect(chart.bars.map(({ reached }) => reached)).toEqual([true, false, false]);
  // Seven slots, although the record holds three values.
  expect(chart.labels).toHaveLength(7);
  expect(ring).toEqual({ progress: 43, text: '3/7' });
});

test.each([0, null])('a period of %p days has an empty ring', (totalDias) => {
  expect(statisticsOf({ ...record, mes: null, totalDias, diasMetasCumplidas: null }, 0).ring).toEqual({
    progress: 0,
    text: '0/0',
  });
});

// On 29 days the 28 gives way to the last day beside it; on 30 there is a day between them, so
// both stay.
test.each([
  [28, '7 14 21 28'],
  [29, '7 14 21 29'],
  [30, '7 14 21 28 30'],
])('a month of %i days is labelled %s', (totalDias, labels) => {
  expect(
    statisticsOf({ ...record, mes: null, totalDias }, 0)
      .chart.labels.filter(Boolean)
      .join(' '),
  ).toBe(labels);
});

// For 8.5 a quarter is 2.125, which rounds up to steps of 3 and a top of 12.
test.each([
  [0, 4],
  [8.5, 12],
  [8000, 8000],
  [10450, 12000],
])('the axis for a highest bar of %d ends at %d', (highest, top) => {
  expect(scaleOf(highest).at(-1)).toBe(top);
});
