import * as v from 'valibot';
import { InboxNotificationSchema } from '../../data/records';
import { categoryOf } from './categories';

const toBook = { estadoReserva: 'PENDIENTE_AGENDAR' };

test.each([
  ['ORDEN_HC', null, 'treatments', false],
  ['REAGENDAR_CITA', null, 'appointments', false],
  ['LLAMAR_CCE', null, 'call', false],
  ['PROMOCION', null, undefined, false],
  ['PAQUETE_COMPRADO', null, undefined, false],
  ['CITA_CONTROL', toBook, 'booking', false],
  ['CITA_CONTROL', { ...toBook, permiteReserva: 'N' }, 'message', false],
  ['CITA_CONTROL', { estadoReserva: 'AGENDADO' }, undefined, true],
  ['CITA_CONTROL', null, undefined, true],
  ['PENDIENTE_PAGO', { habilitado: 'S', esPagada: 'N' }, 'payment', false],
  ['PENDIENTE_PAGO', { habilitado: 'S' }, 'payment', true],
  ['PENDIENTE_PAGO', { habilitado: 'S', esPagada: 'S' }, 'message', true],
  ['PENDIENTE_PAGO', { habilitado: 'N', esPagada: 'N' }, undefined, false],
  ['OTRA', null, undefined, false],
])('%s with %j leads to %s', (categoria, datosNotificacion, to, grey) => {
  const notification = v.parse(InboxNotificationSchema, { codigoNotificacion: 1, categoria, datosNotificacion });
  const { step, greyed } = categoryOf(notification);
  expect([step(notification)?.to, !!greyed?.(notification.datosNotificacion)]).toEqual([to, grey]);
  expect(step(notification)).not.toEqual({ to: 'message', text: '' });
});

test.each([
  ['LLAMAR_CCE', {}, { to: 'call', number: '1700' }],
  ['CITA_CONTROL', { ...toBook, permiteReserva: 'N' }, { to: 'message', text: 'Falta la orden.' }],
  ['PENDIENTE_PAGO', { habilitado: 'S', esPagada: 'S' }, { to: 'message', text: 'Ya la pagaste.' }],
])('%s gives what the servers say', (categoria, data, step) => {
  const notification = v.parse(InboxNotificationSchema, {
    codigoNotificacion: 1,
    categoria,
    numeroContactCenter: '1700',
    datosNotificacion: { ...data, mensajeReserva: 'Falta la orden.', mensajePago: 'Ya la pagaste.' },
  });
  expect(categoryOf(notification).step(notification)).toEqual(step);
});
