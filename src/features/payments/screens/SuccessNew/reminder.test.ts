import * as v from 'valibot';
import { ReservationDetailSchema } from '../../data/reservation';
import { calendarEventOf, shareMessageOf } from './reminder';

const detailOf = (esOnline: string, fechaFinUtc?: string) =>
  v.parse(ReservationDetailSchema, {
    esOnline,
    linkVideoConsulta: 'https://video',
    datosReserva: { hora: '21:15', fechaUtc: '2024-03-05T21:15:00.000Z', fechaFinUtc },
  });

test('the event is five hours after the written time, and only a virtual one names its link', () => {
  const eventOf = (...detail: Parameters<typeof detailOf>) => calendarEventOf(detailOf(...detail));
  expect(eventOf('N')).toMatchObject({ start: new Date('2024-03-06T02:15:00.000Z'), end: undefined });
  expect(eventOf('N', '2024-03-05T21:45:00.000Z').end).toEqual(new Date('2024-03-06T02:45:00.000Z'));
  expect(eventOf('N').notes).toMatch(/Hora: 21:15$/);
  expect(eventOf('S').notes).toMatch(/\nLink para recibir atención: https:\/\/video$/);
});

test('only a virtual appointment is shared with its link', () => {
  expect(shareMessageOf(detailOf('N'))).toBe('Enviado desde Mi Halbo');
  expect(shareMessageOf(detailOf('S'))).toMatch(/\nhttps:\/\/video$/);
});
