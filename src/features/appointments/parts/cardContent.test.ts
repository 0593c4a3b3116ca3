import * as v from 'valibot';
import { UpcomingAppointmentSchema } from '../data/records';
import { cardControls, startHour } from './cardContent';

const paid = { estaPagada: 'S', mensajeEstado: 'Cita Pagada', permiteCambiar: 'S' };
const unpaid = { estaPagada: 'N', mensajeEstado: 'Pago Pendiente', permiteCambiar: 'S' };
const fixed = { permiteCambiar: 'N', esPricing: 'S', mensajeInformacion: 'Precio especial' };
const video = { idTeleconsulta: 'https://example.com/1' };
const visit = { codigoSolicitud: '601' };
const external = { ...visit, esOrdenExterna: 'S', permiteCambiar: null };

test.each([
  ['unpaid', unpaid, 'delete options:link pay:primary'],
  ['unpaid video', { ...unpaid, ...video }, 'delete options:link pay:primary'],
  ['unpaid without a code', { ...unpaid, idCita: null }, 'options:link pay:primary'],
  ['unpaid at a fixed price', { ...unpaid, ...fixed }, 'delete pay:primary'],
  ['paid', paid, 'options:primary'],
  ['paid video', { ...paid, ...video }, 'options:link join:primary'],
  ['paid at a fixed price', { ...paid, ...fixed }, 'options:primary notice'],
  ['paid and not to be changed', { ...paid, permiteCambiar: 'N' }, ''],
  ['missed', { ...paid, mensajeEstado: 'No Atendido' }, 'options:primary'],
  ['in an unknown state', { ...paid, mensajeEstado: 'Cita pagada' }, ''],
  ['neither paid nor unpaid', { ...unpaid, estaPagada: null }, 'options:link'],
  ['unpaid visit', { ...unpaid, ...visit }, 'preparation:secondary pay:primary'],
  ['paid visit', { ...paid, ...visit }, 'preparation:secondary'],
  ['unpaid external order', { ...unpaid, ...external }, 'preparation:secondary pay:primary'],
  ['paid external order', { ...paid, ...external }, 'preparation:primary'],
])('controls of a card: %s', (_, fields, expected) => {
  const { canDelete, buttons, priceNotice } = cardControls(
    v.parse(UpcomingAppointmentSchema, { idCita: 7, ...fields }),
  );
  const controls = [
    canDelete && 'delete',
    ...buttons.map((one) => `${one.action}:${one.kind}`),
    priceNotice && 'notice',
  ];
  expect(controls.filter(Boolean).join(' ')).toBe(expected);
});

test('the hour gets its half of the day', () => {
  expect(['11:59', '12:00', '14:30', null].map(startHour)).toEqual(['11:59 AM', '12:00 PM', '14:30 PM', '']);
});
