import { toIcs } from './ics';

const unfolded = (file: string) => file.replaceAll('\r\n ', '').split('\r\n');

test('texts cannot break out of their line, and long lines are folded by bytes', () => {
  const notes = `Central: Norte, piso 2; sala\\3\nEND:VEVENT\n${'ñ'.repeat(90)}`;
  const file = toIcs({
    title: 'Cita',
    notes,
    start: new Date('2030-03-05T14:30Z'),
    end: new Date('2030-03-05T14:50Z'),
  });
  expect(unfolded(file)).toEqual(
    expect.arrayContaining([
      'DTSTART:20300305T143000Z',
      'DTEND:20300305T145000Z',
      `DESCRIPTION:Central: Norte\\, piso 2\\; sala\\\\3\\nEND:VEVENT\\n${'ñ'.repeat(90)}`,
    ]),
  );
  expect(file.split('\r\n').filter((line) => Buffer.byteLength(line) > 75)).toEqual([]);
});

test('an event without dates takes the next full hour', () => {
  expect(unfolded(toIcs({ title: 'Ibuprofeno', notes: '' }, new Date('2030-03-05T23:10Z')))).toEqual(
    expect.arrayContaining(['DTSTART:20300306T000000Z', 'DTEND:20300306T010000Z']),
  );
});
