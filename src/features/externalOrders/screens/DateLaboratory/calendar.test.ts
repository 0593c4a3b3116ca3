import type { Dayjs } from 'dayjs';
import { readDay } from '@/core/dates';
import { bookableDays, turnPage, weeksAround } from './calendar';

const day = (text: string) => readDay(text)!;
const written = (one?: Dayjs | null) => one?.format('YYYY-MM-DD') ?? null;

test.each([
  ['2024-03-15', '2024-03-16', '2024-04-30'],
  ['2024-01-30', '2024-01-31', '2024-02-29'],
  ['2024-12-31', '2025-01-01', '2025-02-28'],
])('on %s visits are booked from %s to %s', (today, first, last) => {
  expect(Object.values(bookableDays(day(today))).map(written)).toEqual([first, last]);
});

test('a month that needs six weeks has all its days, from Sunday', () => {
  const days = weeksAround(day('2024-03-16'), 'month').flat();
  expect([days.length, written(days[0]), written(days.at(-1))]).toEqual([42, '2024-02-25', '2024-04-06']);
});

test.each([
  ['2024-03-17', 'week', -1, null],
  ['2024-03-17', 'week', 1, '2024-03-24'],
  ['2024-04-28', 'week', 1, null],
  ['2024-03-31', 'month', 1, '2024-04-01'],
  ['2024-04-01', 'month', -1, '2024-03-17'],
  ['2024-03-17', 'month', -1, null],
  ['2024-04-10', 'month', 1, null],
] as const)('on Saturday the 16th, from %s the %s at %i begins at %s', (shown, unit, by, start) => {
  expect(written(turnPage(day(shown), unit, by, bookableDays(day('2024-03-16'))))).toBe(start);
});
