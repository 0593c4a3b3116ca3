import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import { Camera } from 'expo-camera';
import { Platform } from 'react-native';
import { addCalendarEvent } from '@/platform/calendar';
import { calendarRefused } from '@/platform/calendar/refused';
import { permissions } from '@/platform/permissions';

jest.mock('expo-calendar/legacy', () => {
  const refused = async () => ({ granted: false, canAskAgain: false });
  return {
    getCalendarPermissionsAsync: refused,
    requestCalendarPermissionsAsync: refused,
    createEventInCalendarAsync: jest.fn(async () => ({ action: 'saved' })),
  };
});

test.each([
  [true, 0],
  [false, 1],
])('with the permission held: %s, the phone is asked %i times', async (granted, times) => {
  jest.spyOn(Camera, 'getCameraPermissionsAsync').mockResolvedValue({ granted } as never);
  const ask = jest.spyOn(Camera, 'requestCameraPermissionsAsync');
  expect(await permissions.request('camera')).toBe('granted');
  expect(ask).toHaveBeenCalledTimes(times);
});

test('a calendar once refused stays refused on Android alone: an iPhone would never ask again', async () => {
  expect(await permissions.request('calendar')).toBe(Platform.OS === 'ios' ? 'granted' : 'blocked');
});

if (Platform.OS === 'ios')
  test.each([
    ['16.7', calendarRefused],
    ['17.0', true],
  ])('a refused calendar on iOS %s, when an event is added', async (version, outcome) => {
    jest.spyOn(Platform as { Version: string }, 'Version', 'get').mockReturnValue(version);
    expect(await addCalendarEvent({ title: 'Cita', notes: '' }).catch(({ message }) => message)).toBe(outcome);
  });

test("the phone's calendar is given the hour of the appointment", async () => {
  jest.spyOn(Platform as { Version: string }, 'Version', 'get').mockReturnValue('17.0');
  const [startDate, endDate] = [new Date(2024, 4, 20, 9), new Date(2024, 4, 20, 9, 30)];
  await addCalendarEvent({ title: 'Cita', notes: 'Dr. Loor', start: startDate, end: endDate });
  const event = { title: 'Cita', notes: 'Dr. Loor', startDate, endDate };
  expect(createEventInCalendarAsync).toHaveBeenCalledWith(event, expect.anything());
});

test('a reminder that the patient gives up is not told as saved', async () => {
  jest.spyOn(Platform as { Version: string }, 'Version', 'get').mockReturnValue('17.0');
  jest.mocked(createEventInCalendarAsync).mockResolvedValueOnce({ action: 'canceled' } as never);
  expect(await addCalendarEvent({ title: 'Cita', notes: '' })).toBe(false);
});
