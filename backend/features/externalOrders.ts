/*
 * Lists laboratory orders, tells whether a home is within reach, offers the nurse's hours, books a
 * visit and tells billing what an order costs. An order's state is worked out on each request from
 * the order, its visit and its payment, so booking leaves the order itself untouched. Bookings go
 * into the shared list of home laboratory requests, which is also where the free hours are
 * checked. A client first asks for the hours and then sends back the codes of the chosen one.
 */
import { readDay, today } from '@/core/dates';
import { done, type Endpoints, refuse, refuseRepeat } from '../server/api';
import { clock, iso } from '../world/agenda';
import { isPaid, sells } from '../world/billing';
import { homeLaboratoryRequests } from '../world/homeLaboratory';
import { exams, type LaboratoryOrder, laboratoryOrders } from '../world/laboratoryOrders';
import { centres } from '../world/places';
import { fullName, manages, personOf, type World } from '../world/world';

const states = { REV: 'En revisión', REC: 'Requiere información', APR: 'Aprobada', AGE: 'Agendada', PAG: 'Pagada' };
const zone = 1;
const nurse = 301;
/**
 * The sale and the check for payment must build the same key, or a paid order would not be seen as
 * paid. The exams of an order share it, since they are paid together.
 */
const paymentKey = ({ codigoSolicitud }: LaboratoryOrder) => `external order ${codigoSolicitud}`;

const orderOf = (world: World, code: unknown) =>
  laboratoryOrders(world).find((one) => one.codigoSolicitud === Number(code)) ??
  refuse(404, 'No encontramos esta orden.');

/**
 * Payment comes before a booked visit, and a visit before the order's own state. Either the
 * visit's `paid` mark or a payment under the order's key is enough for PAG.
 */
const stateOf = (world: World, order: LaboratoryOrder) => {
  const visit = homeLaboratoryRequests(world).find((one) => one.codigoSolicitud === order.codigoSolicitud);
  if (visit?.paid || isPaid(world, paymentKey(order))) return 'PAG';
  // Servers that take a second visit go on calling the order approved.
  return visit && !world.allowsRepeats ? 'AGE' : order.state;
};

/**
 * Joins the order with its patient and its derived state. The hour is cut from characters 11 to 15
 * of `received`, the hh:mm of a timestamp. No part of a price is covered by the company, so the
 * patient's value equals the sale value.
 */
const record = (world: World, order: LaboratoryOrder) => {
  const { codigoSolicitud, direccion, telefono, latitud, longitud } = order;
  const patient = personOf(world, order.patient)!;
  const nombrePaciente = fullName(patient);
  const codigoEstado = stateOf(world, order);
  return {
    codigoSolicitud,
    nombrePaciente,
    codigoEstado,
    estadoSolicitud: states[codigoEstado],
    dia: readDay(order.received)!.format('D [de] MMMM [de] YYYY'),
    hora: order.received.slice(11, 16),
    aplicoDomicilio: order.atHome ? 'S' : 'N',
    permitePago: order.payable ? 'S' : 'N',
    mensajePago: order.payable ? null : 'Tu convenio pide pagar esta orden en la caja de cualquier central Halbo.',
    latitud,
    longitud,
    direccion,
    telefono,
    codigoZona: zone,
    codigoPreTransaccion: null,
    pacientes: [
      {
        nombrePacienteOrden: nombrePaciente,
        examenes: order.exams.map((nombreExamen, i) => ({ nombreExamen, lineaDetalle: i + 1 })),
      },
    ],
    detalleExamenes: [
      {
        nombrePaciente,
        idPaciente: Number(patient.numeroPaciente),
        detalleExamenes: order.exams.map((nombreExamen) => {
          const { price } = exams[nombreExamen];
          return { nombreExamen, valorVenta: price, valorCubreEmpresa: 0, iva: 0, valorPaciente: price };
        }),
      },
    ],
  };
};

/** The nurse's free hours. Counted from today, she rests every sixth day, and the tenth is closed to bookings. */
const freeSlots = (world: World, fecha: unknown) => {
  const day = readDay(String(fecha)) ?? refuse(400, 'Escoge una fecha.');
  const ahead = day.diff(today(), 'day');
  if (ahead < 1) refuse(400, 'Las visitas se agendan desde mañana.');
  if (ahead === 10) refuse(400, 'La agenda de este día está cerrada. Escoge otra fecha.');
  // Requests of both kinds count here, external or not, because they share the same nurse's day.
  const taken = homeLaboratoryRequests(world).filter((one) => one.day === iso(day));
  // One day ahead gives 6, 7, 8 and 9, two days give 7, 10 and 11, and six or twelve give none.
  // The test for six must come first, as those days are even too.
  const hours = ahead % 6 === 0 ? [] : ahead % 2 ? [6, 7, 8, 9] : [7, 10, 11];
  // `from` is in minutes, so the hour 7 is taken when a request starts at 420. The day as a number
  // and the hour together identify a slot when it is booked.
  return hours
    .filter((hour) => !taken.some(({ from }) => from === hour * 60))
    .map((hour) => ({
      rangoAtencion: `${clock(hour * 60)} - ${clock(hour * 60 + 60)}`,
      codigoProfesional: nurse,
      codigoPlanificacion: Number(day.format('YYYYMMDD')),
      lineaDetalle: hour,
    }));
};

// Registered when the module loads. A body without an order code gets undefined, and one with a
// code either gets its items or is refused.
sells('ORDEN', (world, { codigoSolicitud, idPaciente }) => {
  if (!codigoSolicitud) return undefined;
  const order = orderOf(world, codigoSolicitud);
  if (personOf(world, order.patient)?.numeroPaciente !== String(idPaciente))
    refuse(400, 'La orden no es de este paciente.');
  // This reads the order's own state, which a booking does not change, so an order with a visit
  // can still be paid.
  if (order.state !== 'APR' || !order.payable) refuse(400, 'Esta orden no se puede pagar en la aplicación.');
  return {
    patient: order.patient,
    items: order.exams.map((name) => ({ name, key: paymentKey(order), price: exams[name].price })),
  };
});

/**
 * Coverage is a plain distance in degrees to the nearest centres: 0.03 and 0.04 off make 0.05,
 * which is under the limit of 0.1.
 */
export const externalOrders = {
  'GET domicilio/laboratorio/listaSolicitudes': (world, { query }) => {
    const { codigoUsuario = '', numeroIdentificacion, esExterna } = query;
    // Without a patient the list spans everyone whose orders the user requested or manages. A
    // request without `esExterna` gets the orders that are not external.
    return laboratoryOrders(world)
      .filter((one) => one.external === (esExterna === 'S'))
      .filter((one) => !numeroIdentificacion || one.patient === numeroIdentificacion)
      .filter((one) => one.requestedBy === codigoUsuario || manages(world, codigoUsuario, one.patient))
      .map((one) => record(world, one));
  },

  'GET domicilio/laboratorio/coberturaServicio': (_, { query }) =>
    centres.some(
      ({ latitud, longitud }) => Math.hypot(latitud - Number(query.latitud), longitud - Number(query.longitud)) < 0.1,
    )
      ? { tieneCobertura: 'S', mensaje: 'Llegamos hasta tu domicilio.' }
      : { tieneCobertura: 'N', mensaje: 'Aún no llegamos a esta zona. Revisa el punto marcado en el mapa.' },

  'GET domicilio/laboratorio/disponibilidad': (world, { query }) => {
    // Called for its refusal alone, so an unknown order gets a 404 before any hours are worked
    // out.
    orderOf(world, query.codigoSolicitud);
    const horario = freeSlots(world, query.fecha);
    return horario.length ? [{ horario }] : [];
  },

  'POST domicilio/laboratorio/reserva': (world, { body }) => {
    const order = orderOf(world, body.codigoSolicitud);
    if (order.state !== 'APR' || !order.atHome) refuse(400, 'Esta orden no se puede agendar a domicilio.');
    // With `allowsRepeats` a booked order still reads as approved, so then just a paid one stops
    // here.
    if (stateOf(world, order) !== 'APR') refuseRepeat(world, 'Esta orden ya tiene una visita agendada.');
    // The hours are worked out anew, so one taken since the client listed them is no longer found.
    const slot =
      freeSlots(world, body.fecha).find(
        (one) => one.codigoPlanificacion === body.codigoPlanificacion && one.lineaDetalle === body.lineaDetalle,
      ) ?? refuse(400, 'Este horario ya no está disponible. Escoge otro.');
    // The date can be read without a check because `freeSlots` has already refused an unreadable
    // one. The slot's hour becomes minutes, 7 turning into 420.
    homeLaboratoryRequests(world).push({
      codigoSolicitud: order.codigoSolicitud,
      patient: order.patient,
      requestedBy: order.requestedBy,
      day: iso(readDay(body.fecha)!),
      from: slot.lineaDetalle * 60,
      exams: order.exams,
      price: order.exams.reduce((sum, name) => sum + exams[name].price, 0),
      paid: false,
      external: true,
      codigoPreTransaccion: null,
    });
    return done('Tu visita fue agendada.', { codigoReserva: ++world.issued });
  },
} satisfies Endpoints;
