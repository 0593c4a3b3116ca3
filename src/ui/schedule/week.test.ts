import { readDay, writeDay } from '@/core/dates';
import { monthOf, weekAfter, weekBefore, weekFrom, weekWith } from './week';

const on = (day: string) => readDay(day)!;

test.each([
  ['four days of December and three of January', '28/12/2026', 11],
  ['three days of December and four of January', '29/12/2026', 0],
  ['a week within February', '10/02/2026', 1],
])('%s', (_, first, month) => {
  expect(monthOf(on(first))).toBe(month);
});

test('the strip turns by whole weeks, and never back before today', () => {
  const today = on('26/02/2028');
  expect(weekFrom(today).map(writeDay)).toContain('29/02/2028');
  const next = weekAfter(today);
  expect(writeDay(next)).toBe('04/03/2028');
  expect(weekBefore(next, today)?.isSame(today)).toBe(true);
  expect(weekBefore(today, today)).toBeNull();
  expect([0, 6, 7, 13].map((ahead) => writeDay(weekWith(today.add(ahead, 'day'), today)))).toEqual(
    [today, today, next, next].map(writeDay),
  );
});
