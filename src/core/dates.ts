import dayjs, { type Dayjs } from 'dayjs';
import es from 'dayjs/locale/es';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.locale(es);

/** Names in Spanish, in small letters; weeks are listed from Sunday. */
export const { months, monthsShort, weekdays, weekdaysMin } = es as Required<typeof es>;

// The network lives in Guayaquil, wherever the phone is: five hours behind UTC, all year. A moment there and a calendar
// day are kept as if they were UTC, which has no summer time either, so that no phone's clock can move them.

const hoursBehindUtc = 5;

/** What the network's clocks show at a moment: now, unless told otherwise. */
export const now = (moment: number | Date = Date.now()): Dayjs => dayjs.utc(moment).subtract(hoursBehindUtc, 'hour');
export const today = () => now().startOf('day');
/** The same day of last year; the 29th of February becomes the 1st of March. */
export const aYearAgo = () => dayjs.utc(Date.UTC(today().year() - 1, today().month(), today().date()));

export const writtenDay = 'DD/MM/YYYY';
export const writeDay = (day: Dayjs) => day.format(writtenDay);
/** The present moment, as the servers want it on what a patient marks as done. */
export const writeNow = () => now().format(`${writtenDay} HH:mm:ss`);

const forms = [
  /^(?<day>\d\d?)\/(?<month>\d\d?)\/(?<year>\d{4})(?!\d)/,
  /^(?<year>\d{4})-(?<month>\d\d)-(?<day>\d\d)(?!\d)/,
  /^(?<month>[a-z]{3})\.? (?<day>\d\d?), (?<year>\d{4})(?!\d)/i,
];

/** Reads "05/03/2024", "2024-03-05" or "mar 05, 2024", whatever follows. No such day gives null. */
export const readDay = (text: string | null | undefined): Dayjs | null => {
  const { day, month, year } = forms.map((form) => form.exec(text ?? '')?.groups).find(Boolean) ?? {};
  const place = Number(month) || monthsShort.indexOf(String(month).toLowerCase()) + 1;
  const read = dayjs.utc(Date.UTC(Number(year), place - 1, Number(day)));
  return read.month() === place - 1 && read.date() === Number(day) ? read : null;
};

/** A day that was chosen on this phone's own calendar. */
export const formatDateFromTimestamp = (moment: number | string) => dayjs(Number(moment)).format(writtenDay);

/** "9:30" becomes "09:30 AM"; what isn't a time of day stays as it is. */
export const convertTo12HourFormat = (time: string | null | undefined) => {
  const [, hour, minutes] = /^([01]?\d|2[0-3]):([0-5]\d)$/.exec(time ?? '') ?? [];
  if (!hour) return time ?? '';
  return `${String(Number(hour) % 12 || 12).padStart(2, '0')}:${minutes} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
};
