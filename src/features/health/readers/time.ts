import dayjs, { type Dayjs } from 'dayjs';
import { now } from '@/core/dates';
import type { Period } from '@/platform/health/types';

const format = 'YYYY-MM-DD HH:mm:ss';

export const localTime = (moment: Date | string) => dayjs(moment).format(format);
export const networkTime = (moment: Date) => now(moment).format(format);

/** From the start of a day of the phone's calendar until now. */
export const since = (day: Dayjs): Period => ({ start: day.startOf('day').toDate(), end: new Date() });

/** How far back the first read goes. */
export const aMonthAgo = () => dayjs().subtract(1, 'month').subtract(1, 'day');
