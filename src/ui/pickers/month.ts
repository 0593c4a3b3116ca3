import type { Dayjs } from 'dayjs';

/** Six weeks from Monday, however long the month, with null for the days of its neighbours. */
export const daysOf = (month: Dayjs): (Dayjs | null)[] => {
  const first = month.startOf('month');
  const before = (first.day() + 6) % 7;
  return Array.from({ length: 42 }, (_, place) => {
    const day = first.add(place - before, 'day');
    return day.month() === first.month() ? day : null;
  });
};
