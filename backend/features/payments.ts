import { rounded } from '@/core/amounts';
import { done, type Endpoints, refuse } from '../server/api';
import { specialtyOf } from '../world/agenda';
import { type BillItem, lineKey, openBill, type Sale, saleOf, sells } from '../world/billing';
import { type Appointment, patientOf, type World } from '../world/world';

const appointmentOf = (world: World, code: unknown) =>
  world.appointments.find((one) => one.codigoReserva === Number(code)) ?? refuse(404, 'Esta cita ya no existe.');

const itemOf = ({ price, listPrice = price, discount = 0, ...appointment }: Appointment): BillItem => ({
  name: specialtyOf(appointment.codigoEspecialidad)?.nombreEspecialidad ?? 'CITA',
  key: appointment.numeroOrden ? lineKey(appointment.numeroOrden, appointment.lineaDetalle) : undefined,
  price: listPrice,
  discount,
  covered: rounded(listPrice - discount - price),
});

const appointmentSale = (world: World, codes: unknown[]): Sale => {
  const booked = () => codes.map((code) => appointmentOf(world, code));
  return {
    patient: booked()[0]?.patient ?? '',
    items: booked().map(itemOf),
    check: () => {
      if (booked().some((one) => one.paid)) refuse(400, 'Esta cita ya está pagada.');
    },
    onPaid: () => {
      for (const one of booked()) one.paid = true;
    },
  };
};

sells('CITA', (world, { listaCitas = [] }) =>
  appointmentSale(
    world,
    listaCitas.map((one: { codigoReserva: unknown }) => one.codigoReserva),
  ),
);

export const payments = {
  'POST facturacion/crear_pretransaccion': (world, { body }) => {
    if (!patientOf(world, body.idPaciente)) refuse(404, 'No encontramos al paciente.');
    const sale = saleOf(world, body.tipoServicio === 'CITA_ODO' ? 'CITA' : body.tipoServicio, body);
    if (sale.insuranceNotice) return { ...sale.insuranceNotice, aplicaCondicionesSeguro: true };
    return done('Continúa con el pago.', {
      codigoPreTransaccion: openBill(world, sale),
      aplicaCondicionesSeguro: false,
    });
  },
} satisfies Endpoints;
