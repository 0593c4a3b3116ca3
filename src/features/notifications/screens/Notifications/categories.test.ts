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
