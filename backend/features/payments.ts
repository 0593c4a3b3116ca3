import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { rounded } from '@/core/amounts';
import { readDay, writeDay, writeNow } from '@/core/dates';
import { capitalizeFirstWord, formatDoctorName } from '@/core/texts';
import { kushki } from '../gateways/kushki';
import { nuvei, nuveiApplication } from '../gateways/nuvei';
import { paymentPage } from '../gateways/paymentPage';
import { type ApiRequest, done, type Endpoints, refuse, refuseRepeat } from '../server/api';
import { clock, doctorOf, specialtyOf } from '../world/agenda';
import {
  type Bill,
  type BillItem,
  dueOf,
  type Gateway,
  lineKey,
  openBill,
  payableBill,
  payBill,
  type Sale,
  saleOf,
  sells,
} from '../world/billing';
import { type Card, cardRecord, newToken, saveCard, vault } from '../world/cards';
import { type Appointment, cardIs, fullName, patientOf, personOf, rightCode, seeded, type World } from '../world/world';
import { agreementOf } from './agreements';

// Appointments as something to sell

const appointmentOf = (world: World, code: unknown) =>
  world.appointments.find((one) => one.codigoReserva === Number(code)) ?? refuse(404, 'Esta cita ya no existe.');
const specialtyName = ({ codigoEspecialidad }: Appointment) =>
  specialtyOf(codigoEspecialidad)?.nombreEspecialidad ?? 'CITA';

const itemOf = (appointment: Appointment): BillItem => {
  const { price, listPrice = price, discount = 0, numeroOrden, lineaDetalle } = appointment;
  return {
    name: specialtyName(appointment),
    key: numeroOrden ? lineKey(numeroOrden, lineaDetalle) : undefined,
    price: listPrice,
    discount,
    covered: rounded(listPrice - discount - price),
  };
};

/** Not every city has every gateway, so that each of them can be tried. */
const gatewaysOf: Record<string, Gateway[]> = { Quito: ['Kushki', 'PlaceToPay'], Cuenca: ['PlaceToPay'] };

const appointmentSale = (world: World, codes: unknown[]): Sale => {
  const booked = () => codes.map((code) => appointmentOf(world, code));
  const first = booked()[0] ?? refuse(400, 'No hay nada que pagar.');
  return {
    patient: first.patient,
    items: booked().map(itemOf),
    gateways: gatewaysOf[doctorOf(first.codigoMedico).centre.city.nombreCiudad],
    detail: {
      detalleOrdenes: null,
      citas: booked().map((one) => ({
        idCita: one.codigoReserva,
        fechaHoraCita: `${writeDay(readDay(one.day)!)} ${clock(one.from)}`,
        doctor: doctorOf(one.codigoMedico).nombreMedico,
        especialidad: specialtyName(one),
        esTeleconsulta: one.online ? 'S' : 'N',
      })),
    },
    check: () => {
      if (booked().some((one) => one.paid)) refuseRepeat(world, 'Esta cita ya está pagada.');
    },
    onPaid: () => {
      for (const one of booked()) one.paid = true;
    },
  };
};

sells('CITA', (world, { listaCitas = [] }) =>
  appointmentSale(world, [...new Set(listaCitas.map((one: { codigoReserva: unknown }) => Number(one.codigoReserva)))]),
);

// Invoices and charges

type Transaction = {
  bill: number;
  user: string;
  /** The secret part of the address of PlaceToPay's page. */
  page?: string;
  /** The card whose owner has typed the right code. */
  verified?: Card;
  /** The card whose charge waits for a code. */
  pending?: Card;
};

const billing = seeded(() => ({
  transactions: new Map<number, Transaction>(),
  /** The invoice holder that each user named last. */
  holders: new Map<string, object>(),
}));

const takes = (bill: Bill, gateway: Gateway) => ((bill.gateways?.includes(gateway) ?? true) ? 'S' : 'N');

const billingData = (world: World, { query }: ApiRequest) => {
  const bill = payableBill(world, query.idPreTransaccion);
  const user = personOf(world, query.virusu) ?? refuse(404, 'No encontramos al usuario.');
  const patient = personOf(world, bill.patient);
  const sum = (field: 'price' | 'covered' | 'discount' | 'tax') =>
    rounded(bill.items.reduce((all, item) => all + (item[field] ?? 0), 0));
  const lines = bill.items.map((item) => ({
    nombrePrestacion: item.name,
    nombreExamen: item.name,
    valorVenta: item.price,
    valorCubreEmpresa: item.covered ?? 0,
    valorDescuento: item.discount ?? 0,
    iva: item.tax ?? 0,
    valorPaciente: dueOf(item),
  }));
  return {
    datosFactura: {
      codigoUsuario: user.numeroIdentificacion,
      codigoTipoIdentificacion: user.tipoIdentificacion,
      nombreCliente: fullName(user),
      primerNombre: user.primerNombre,
      primerApellido: user.primerApellido,
      segundoApellido: user.segundoApellido,
      direccion: user.direccion,
      email: user.correo,
      telefonoCelular: user.telefono,
      ...billing(world).holders.get(user.numeroIdentificacion),
      permiteNuvei: takes(bill, 'Nuvei'),
      permiteKushki: takes(bill, 'Kushki'),
      permitePlaceToPay: takes(bill, 'PlaceToPay'),
    },
    totales: {
      subtotal: sum('price'),
      creditoConvenio: sum('covered'),
      descuentoAplicado: sum('discount'),
      iva: sum('tax'),
      total: bill.total,
    },
    detalleServicio: {
      detalleOrdenes: lines,
      detallePacientes: [
        { idPaciente: patient?.numeroPaciente, nombrePaciente: patient && fullName(patient), detalleExamenes: lines },
      ],
      ...bill.detail,
    },
  };
};

const createTransaction = (world: World, { query, body }: ApiRequest) => {
  const bill = payableBill(world, query.idPreTransaccion);
  if (!personOf(world, body.codigoUsuario)) refuse(404, 'No encontramos al usuario.');
  if (!body.numeroIdentificacion || !body.nombreFactura || !body.emailFactura) {
    refuse(400, 'Completa los datos de la factura.');
  }
  const { transactions, holders } = billing(world);
  holders.set(body.codigoUsuario, {
    codigoUsuario: body.numeroIdentificacion,
    codigoTipoIdentificacion: Number(body.codigoTipoIdentificacion),
    nombreCliente: body.nombreFactura,
    primerNombre: body.primerNombre,
    primerApellido: body.primerApellido,
    segundoApellido: body.segundoApellido,
    direccion: body.direccionFactura,
    email: body.emailFactura,
    telefonoCelular: body.telefonoFactura,
  });
  const codigoTransaccion = ++world.issued;
  const page = body.tipoBoton === 'PTP' ? newToken() : undefined;
  transactions.set(codigoTransaccion, { bill: bill.code, user: body.codigoUsuario, page });
  return done('Transacción creada.', {
    codigoTransaccion,
    reference: `HALBO-${codigoTransaccion}`,
    linkPagoPTP: page ? `/outside/placetopay/${page}` : null,
    ...(body.tipoBoton === 'NUVEI' && nuveiApplication),
  });
};

/** The transaction that a charge names. Its bill is still to be paid. */
const transactionOf = (world: World, { query, body }: ApiRequest) => {
  const transaction = billing(world).transactions.get(Number(body.codigoTransaccion));
  if (!transaction || transaction.bill !== Number(query.idPreTransaccion ?? transaction.bill)) {
    return refuse(400, 'No encontramos esta transacción. Empieza el pago de nuevo.');
  }
  payableBill(world, transaction.bill);
  return transaction;
};

const nuveiCard = (world: World, owner: string, token: unknown) =>
  [...vault(world).saved, ...vault(world).added].find((one) => one.owner === owner && one.token === token) ??
  refuse(404, 'No encontramos esta tarjeta.');

const paid = 'Tu pago se registró exitosamente. ¡Nos vemos pronto!';

const gatewayAnswer = (card: Card, estado: string, mensajeNuvei: string, rest = {}) => ({
  codigoTarjetaSuscrita: card.code,
  tokenNuvei: card.token,
  estado,
  mensajeNuvei,
  ...rest,
});

const approve = (world: World, transaction: Transaction, card: Card) => {
  const { code } = payBill(world, transaction.bill);
  const datosFactura = {
    idPreTransaccion: code,
    estaPagado: true,
    estaFacturado: true,
    fechaSolicitudEpago: writeNow(),
  };
  return done(paid, gatewayAnswer(card, 'APPROVED', 'Pago aprobado', { idPreTransaccion: code, datosFactura }));
};

const chargeNuvei = (world: World, request: ApiRequest) => {
  const { datosTarjetaSuscrita: added, tokenNuvei } = request.body;
  const transaction = transactionOf(world, request);
  const card = nuveiCard(world, transaction.user, added?.token ?? tokenNuvei);
  if (added) saveCard(world, card);
  if (card.expired) return gatewayAnswer(card, 'REJECTED', 'Tu tarjeta está vencida');
  if (cardIs(card.lastDigits) === 'refused') return gatewayAnswer(card, 'REJECTED', 'Tu banco rechazó el pago');
  if (cardIs(card.lastDigits) === 'asks for a code' && transaction.verified !== card) {
    transaction.pending = card;
    return gatewayAnswer(card, 'PENDING', 'Te enviamos un código', { idPreTransaccion: transaction.bill });
  }
  return approve(world, transaction, card);
};

const verify = (world: World, request: ApiRequest) => {
  const { datosTarjetaSuscrita: added, valorOTP } = request.body;
  const transaction = transactionOf(world, request);
  const card = added
    ? nuveiCard(world, transaction.user, added.token)
    : (transaction.pending ?? refuse(400, 'Este pago ya no espera un código.'));
  const code = String(valorOTP).trim();
  if (code === '000000') return gatewayAnswer(card, 'PENDING', 'El código no es correcto. Inténtalo de nuevo.');
  transaction.pending = undefined;
  if (code !== String(rightCode)) return gatewayAnswer(card, 'REJECTED', 'Superaste los intentos permitidos.');
  if (!added) return approve(world, transaction, card);
  transaction.verified = card;
  saveCard(world, card);
  return done('Tarjeta verificada.', gatewayAnswer(card, 'APPROVED', 'Tarjeta verificada'));
};

const chargeKushki = (world: World, request: ApiRequest) => {
  const { cardToken, codigoSuscripcionTarjeta, codigoSeguridad } = request.body;
  const { bill, user } = transactionOf(world, request);
  const { saved, oneTime } = vault(world);
  if (!/^\d{3,4}$/.test(codigoSeguridad)) refuse(400, 'El código de seguridad no es correcto.');
  if (cardToken) {
    if (oneTime.get(cardToken) !== payableBill(world, bill).total) refuse(400, 'Ingresa tu tarjeta de nuevo.');
    oneTime.delete(cardToken);
  } else if (!saved.some((one) => one.owner === user && one.code === codigoSuscripcionTarjeta && !one.expired)) {
    refuse(404, 'No encontramos esta tarjeta.');
  }
  payBill(world, bill);
  return done(paid);
};

const placeToPay = paymentPage(
  'PlaceToPay',
  (world, name) =>
    [...billing(world).transactions.values()].find((one) => one.page === name)?.bill ??
    refuse(404, 'Esta página de pago ya no existe.'),
);
const linkPage = paymentPage('Pago de una cita', (world, code) => openBill(world, appointmentSale(world, [code])));

// The booked appointment

const reservationDetail = (world: World, appointment: Appointment) => {
  const { centre, nombreMedico } = doctorOf(appointment.codigoMedico);
  const { online, day, from, to, codigoReserva } = appointment;
  // The network writes its own clock time, and marks it as UTC all the same.
  const moment = (minutes: number) => readDay(day)!.add(minutes, 'minute').toISOString();
  return {
    mensajeInformacion1: appointment.paid ? 'Tu cita está agendada y *pagada*. ¡Nos vemos pronto!' : null,
    mensajeInformacion2: online
      ? 'Conéctate *10 minutos antes* de tu videoconsulta.'
      : 'Recuerda llegar *20 minutos antes* a la central médica.',
    esOnline: online ? 'S' : 'N',
    nombrePaciente: fullName(personOf(world, appointment.patient)!),
    linkVideoConsulta: online ? `/outside/videoconsulta/${codigoReserva}` : null,
    datosReserva: {
      nombreEspecialidad: capitalizeFirstWord(specialtyName(appointment)),
      nombreProfesional: formatDoctorName(nombreMedico),
      nombreSucursal: online ? 'Virtual' : capitalizeFirstWord(centre.nombreSucursal),
      fecha: readDay(day)!.format('dddd D [de] MMMM [de] YYYY'),
      hora: clock(from),
      fechaUtc: moment(from),
      fechaFinUtc: moment(to),
    },
    datosUbicacion: { latitud: centre.latitud, longitud: centre.longitud },
  };
};

export const payments = {
  'POST facturacion/crear_pretransaccion': (world, { body }) => {
    if (body.idPaciente !== null && !patientOf(world, body.idPaciente)) refuse(404, 'No encontramos al paciente.');
    const sale = saleOf(world, body.tipoServicio === 'CITA_ODO' ? 'CITA' : body.tipoServicio, body);
    if (sale.insuranceNotice) return { ...sale.insuranceNotice, aplicaCondicionesSeguro: true };
    return done('Continúa con el pago.', {
      codigoPreTransaccion: openBill(world, sale),
      aplicaCondicionesSeguro: false,
    });
  },
  'GET facturacion/consultar_datos_factura': billingData,
  'POST facturacion/crear_transaccion_virtual': createTransaction,
  'POST facturacion/registrar_pago_nuvei': chargeNuvei,
  'POST facturacion/registrar_pago_kushki': chargeKushki,
  'POST facturacion/tarjetas/verificacion': verify,
  'GET facturacion/tarjetas': (world, { query }) =>
    vault(world)
      .saved.filter((one) => one.owner === query.virusu)
      .map(cardRecord),
  'POST facturacion/tarjetas': (world, { body }) => {
    const added = vault(world).added.find((one) => one.token === body.token);
    saveCard(world, added ?? refuse(404, 'No encontramos esta tarjeta.'));
    return done('Tarjeta guardada.');
  },
  'DELETE facturacion/tarjetas': (world, { query }) => {
    const cards = vault(world);
    const others = (one: Card) => one.code !== Number(query.codigoTarjetaSuscrita);
    if (cards.saved.every(others)) refuse(404, 'Esta tarjeta ya no existe.');
    cards.saved = cards.saved.filter(others);
    cards.added = cards.added.filter(others);
    return done('Tarjeta eliminada correctamente.');
  },
  'POST perfil/ingresoLogCanalDigital': () => done('Evento registrado.'),

  'PUT agenda/confirmaTurno': (world, { body }) => {
    const appointment = appointmentOf(world, body.idReserva);
    if (body.esNotificacion === 'S') return done('Tu cita está confirmada.');
    if (appointment.paid) refuseRepeat(world, 'Esta cita ya está pagada.');
    return {
      aplicaProntoPago: agreementOf(appointment.codigoConvenio)?.payNow ? 'S' : 'N',
      linkPago: {
        kushki: `/outside/pago/${appointment.codigoReserva}`,
        mensaje: 'Comparte este enlace con quien pagará la cita.',
      },
    };
  },
  'GET agenda/reserva/:code': (world, { path }) => reservationDetail(world, appointmentOf(world, path.code)),
  'GET agenda/archivoReserva/:code': (world, { path }) => {
    appointmentOf(world, path.code);
    return { imagen: `data:image/jpeg;base64,${readFileSync(join(__dirname, '../documents/reserva.jpg'), 'base64')}` };
  },

  ...nuvei,
  ...kushki,
  'GET /outside/placetopay/:name': placeToPay.show,
  'POST /outside/placetopay/:name': placeToPay.pay,
  'GET /outside/pago/:name': linkPage.show,
  'POST /outside/pago/:name': linkPage.pay,
} satisfies Endpoints;
