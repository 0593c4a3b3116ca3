import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import { RequestError } from '@/core/answer';
import { calendarRefused } from './refused';

/** Without `start` and `end` the patient chooses them. */
export type CalendarEvent = { title: string; notes: string; start?: Date; end?: Date };

/** From iOS 17 on an iPhone's dialog for a new event needs none. */
const hasPermission = async () => {
  if (Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) >= 17) return true;
  return (await requestCalendarPermissionsAsync()).granted;
};

/**
 * Opens the phone's own dialog for a new event. True only when the phone says that it was saved: Android never does,
 * nor does a browser. Fails with words when there is no calendar, or when it is refused.
 */
export const addCalendarEvent = async ({ title, notes, start, end }: CalendarEvent): Promise<boolean> => {
  const event = { title, notes, ...(start && { startDate: start }), ...(end && { endDate: end }) };
  if (!(await hasPermission())) throw new RequestError(calendarRefused);
  // In a new task Android would answer before the patient has seen the dialog.
  const { action } = await createEventInCalendarAsync(event, { startNewActivityTask: false }).catch(() => {
    throw new RequestError('No se pudo abrir el calendario de tu teléfono');
  });
  return action === 'saved';
};
