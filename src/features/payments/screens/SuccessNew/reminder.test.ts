import * as v from 'valibot';
import { ReservationDetailSchema } from '../../data/reservation';
import { calendarEventOf } from './reminder';

test('the event is five hours after the written time, and only a virtual one names its link', () => {
  const eventOf = (esOnline: string) =>
    calendarEventOf(
      v.parse(ReservationDetailSchema, {
        esOnline,
        linkVideoConsulta: 'https://video',
        datosReserva: { hora: '21:15', fechaUtc: '2024-03-05T21:15:00.000Z' },
      }),
    );
  expect(eventOf('N')).toMatchObject({ start: new Date('2024-03-06T02:15:00.000Z'), end: undefined });
  expect(eventOf('N').notes).toMatch(/Hora: 21:15$/);
  expect(eventOf('S').notes).toMatch(/\nLink para recibir atención: https:\/\/video$/);
});
