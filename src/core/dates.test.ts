import { aYearAgo, convertTo12HourFormat, readDay, today, writeDay, writeNow } from './dates';

afterEach(() => jest.useRealTimers());

test("the day is the network's, wherever the phone is", () => {
  jest.useFakeTimers({ now: Date.UTC(2024, 2, 1, 4, 59, 58) });
  expect(writeDay(today())).toBe('29/02/2024');
  expect(writeDay(aYearAgo())).toBe('01/03/2023');
  expect(writeNow()).toBe('29/02/2024 23:59:58');
});

test.each([
  ['05/03/2024', 'martes, 05 de marzo 2024'],
  ['5/3/2024 10:00:00', 'martes, 05 de marzo 2024'],
  ['2024-03-05', 'martes, 05 de marzo 2024'],
  ['Mar 05, 2024', 'martes, 05 de marzo 2024'],
  ['31/02/2024', undefined],
  ['05/00/2024', undefined],
  ['mañana', undefined],
  [null, undefined],
])('reads %p', (text, day) => {
  expect(readDay(text)?.format('dddd, DD [de] MMMM YYYY')).toBe(day);
});

test.each([
  ['0:05', '12:05 AM'],
  ['9:30', '09:30 AM'],
  ['12:00', '12:00 PM'],
  ['23:59', '11:59 PM'],
  ['24:00', '24:00'],
  ['12:5', '12:5'],
  ['09:00:00', '09:00:00'],
  [null, ''],
])('%p on a clock of twelve hours', (time, shown) => {
  expect(convertTo12HourFormat(time)).toBe(shown);
});
