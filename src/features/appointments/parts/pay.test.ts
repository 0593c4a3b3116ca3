import * as v from 'valibot';
import { UpcomingAppointmentSchema } from '../data/records';
import { preTransactionOf } from './pay';

test('a visit that has its bill already is paid with that one', () => {
  const visit = v.parse(UpcomingAppointmentSchema, { codigoSolicitud: '601', codigoPreTransaccion: 9001 });
  expect(preTransactionOf(visit)).toMatchObject({ codigoSolicitud: 601, codigoPreTransaccion: 9001 });
});
