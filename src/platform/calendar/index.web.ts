import { fakePhone } from '../fakePhone';
import { download } from '../files/download';
import type { addCalendarEvent as phone } from './';
import { toIcs } from './ics';

/** Downloads the event. Whether a calendar takes the file in is never known. */
export const addCalendarEvent: typeof phone = async (event) => {
  const { calendarDialog } = fakePhone();
  if (calendarDialog) return calendarDialog(event);
  download(new Blob([toIcs(event)], { type: 'text/calendar' }), 'recordatorio.ics');
  return false;
};
