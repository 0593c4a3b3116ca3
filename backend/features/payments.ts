import { done, type Endpoints, refuse } from '../server/api';
import { patientOf } from '../world/world';

export const payments = {
  /** Notes what is about to be paid, under a code that the payment names later. */
  'POST facturacion/crear_pretransaccion': (world, { body }) => {
    if (!patientOf(world, body.idPaciente)) refuse(404, 'No encontramos al paciente.');
    for (const { codigoReserva } of body.listaCitas ?? []) {
      const appointment = world.appointments.find((one) => one.codigoReserva === Number(codigoReserva));
      if (!appointment) refuse(404, 'Esta cita ya no existe.');
      if (appointment?.paid) refuse(409, 'Esta cita ya está pagada.');
    }
    const codigoPreTransaccion = ++world.issued;
    world.due.set(codigoPreTransaccion, body);
    return done('Continúa con el pago.', { codigoPreTransaccion, aplicaCondicionesSeguro: false });
  },
} satisfies Endpoints;
