import type { Dayjs } from 'dayjs';

// The strip shows seven days, and moves by as many.
const length = 7;

export const weekFrom = (first: Dayjs) => Array.from({ length }, (_, ahead) => first.add(ahead, 'day'));

/** A week that lies in two months belongs to the one with more of its days, which is that of the day in its middle. */
export const monthOf = (first: Dayjs) => first.add(3, 'day').month();

/** The first day of the week that a day is shown in. */
export const weekWith = (day: Dayjs, today: Dayjs) => today.add(day.diff(today, 'week'), 'week');
export const weekAfter = (first: Dayjs) => first.add(length, 'day');
/** None before the week that begins today. */
export const weekBefore = (first: Dayjs, today: Dayjs) => (first.isAfter(today) ? first.subtract(length, 'day') : null);
