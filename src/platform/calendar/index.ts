import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import { RequestError } from '@/core/answer';

/** Without `start` and `end` the patient chooses them. */
export type CalendarEvent = { title: string; notes: string; start?: Date; end?: Date };

/**
 * Opens the phone's own dialog for a new event. True only when the phone says that it was saved: Android never does,
 * nor does a browser. Fails with words when there is no calendar.
 */
export const addCalendarEvent = async ({ title, notes, start, end }: CalendarEvent): Promise<boolean> => {
  const event = { title, notes, ...(start && { startDate: start }), ...(end && { endDate: end }) };
  // In a new task Android would answer before the patient has seen the dialog.
  const { action } = await createEventInCalendarAsync(event, { startNewActivityTask: false }).catch(() => {
    throw new RequestError('No se pudo abrir el calendario de tu teléfono');
  });
  return action === 'saved';
};
