import { greeting } from './greeting';

test.each([
  [4, 'Buenas noches'],
  [5, 'Buenos días'],
  [11, 'Buenos días'],
  [12, 'Buenas tardes'],
  [17, 'Buenas tardes'],
  [18, 'Buenas noches'],
])('at %i the greeting is "%s"', (hour, text) => {
  expect(greeting(hour)).toBe(text);
});
