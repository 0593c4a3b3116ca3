import type { Dayjs } from 'dayjs';

/** Visits can be booked from tomorrow to the end of the month after tomorrow's. */
export const bookableDays = (today: Dayjs) => {
  const first = today.add(1, 'day');
  return { first, last: first.add(1, 'month').endOf('month').startOf('day') };
};
export type DayRange = ReturnType<typeof bookableDays>;

const sundayOf = (day: Dayjs) => day.subtract(day.day(), 'day');
const weekOf = (day: Dayjs) => Array.from({ length: 7 }, (_, ahead) => sundayOf(day).add(ahead, 'day'));

/** The week of a day, or all weeks of its month. They begin on Sunday. */
export const weeksAround = (day: Dayjs, unit: 'week' | 'month') => {
  if (unit === 'week') return [weekOf(day)];
  const start = day.startOf('month');
  const count = Math.ceil((start.day() + day.daysInMonth()) / 7);
  return Array.from({ length: count }, (_, week) => weekOf(start.add(week, 'week')));
};

/** The first bookable day of the page before or after; null when it has none. */
export const turnPage = (shown: Dayjs, unit: 'week' | 'month', by: 1 | -1, { first, last }: DayRange) => {
  const start = (unit === 'week' ? sundayOf(shown) : shown.startOf('month')).add(by, unit);
  if (start.isAfter(last) || !start.add(1, unit).isAfter(first)) return null;
  return start.isBefore(first) ? first : start;
};
