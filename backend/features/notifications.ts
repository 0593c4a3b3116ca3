/*
 * Serves the notification inbox, its unread count, the promotions behind some notifications and
 * the registration of devices. Inbox entries are seeded once per world and shared, so marking one
 * as read changes both the list and the count. An entry may carry a function instead of ready
 * data; it runs with the world when the inbox is read, which is how a payment or a follow-up keeps
 * up with appointments made or cancelled since.
 */
import { readDay, writeDay } from '@/core/dates';
import { Constant } from '@/core/settings';
import { done, type Endpoints, refuse } from '../server/api';
import { clock, doctorOf, specialtyOf } from '../world/agenda';
import { purchasesOf } from '../world/packages';
import { treatmentsOf } from '../world/treatments';
import { fullName, personOf, seeded, type World } from '../world/world';
import { agreementOf } from './agreements';

const [ana, luis] = ['0900000001', '0900000019'];

/**
 * The patient must exist in the world, since the lookup isn't checked. Without an agreement code
 * the agreement's name is null too.
 */
const patientData = (world: World, patient: string, codigoConvenio: string | null) => {
  const person = personOf(world, patient)!;
  return {
    nombrePaciente: fullName(person),
    numeroIdentificacion: patient,
    tipoIdentificacion: person.tipoIdentificacion,
    idPaciente: Number(person.numeroPaciente),
    codigoEmpresa: 1,
    codigoConvenio,
    nombreConvenio: agreementOf(codigoConvenio)?.nombreConvenio ?? null,
    permitePago: 'S',
  };
};

/**
 * Describes a visit by the first specialty the doctor treats. That specialty must offer the chosen
 * mode, online or in person, because its service codes are read without a check.
 */
const serviceData = (codigoMedico: number, online = false) => {
  const { centre, nombreMedico, treats } = doctorOf(codigoMedico);
  const { codigoEspecialidad, nombreEspecialidad, modalidadPrestacionAgenda } = specialtyOf(treats[0])!;
  const { codigoPrestacion, codigoServicio } = modalidadPrestacionAgenda[online ? 'online' : 'presencial']!;
  return {
    esOnline: online ? 'S' : 'N',
    codigoEspecialidad,
    nombreEspecialidad,
    codigoPrestacion,
    codigoServicio,
    idCiudad: centre.city.codigoCiudad,
    codigoSucursal: centre.codigoSucursal,
    nombreSucursal: centre.nombreSucursal,
    nombreMedico,
  };
};

/**
 * The outer call fixes patient and doctor while the inbox is seeded; the inner one runs at each
 * reading, so the state follows the world.
 */
const followUp = (patient: string, codigoMedico: number, blocked?: string) => (world: World) => {
  const service = serviceData(codigoMedico);
  // Counts as booked once the patient has an appointment in the same specialty, with any doctor,
  // numbered above 2000. Reservation 502, for one, would not count.
  const booked = world.appointments.some(
    (one) =>
      one.codigoReserva > 2000 && one.patient === patient && one.codigoEspecialidad === service.codigoEspecialidad,
  );
  // One text decides two fields: when given, it is the message and booking is not allowed.
  return {
    ...patientData(world, patient, '15'),
    ...service,
    estadoReserva: booked ? 'AGENDADO' : 'PENDIENTE_AGENDAR',
    permiteReserva: blocked ? 'N' : 'S',
    mensajeReserva: blocked ?? null,
  };
};

const payment = (codigoReserva: number) => (world: World) => {
  const one = world.appointments.find((appointment) => appointment.codigoReserva === codigoReserva);
  // A cancelled appointment is no longer in the world. The entry then keeps its place in the inbox
  // with nothing but habilitado set to N.
  if (!one) return { habilitado: 'N' };
  // Day, hours and price come from the appointment as it stands now, so moving or paying it
  // changes the notification without touching the inbox.
  return {
    ...patientData(world, one.patient, one.codigoConvenio),
    ...serviceData(one.codigoMedico, one.online),
    codigoReserva,
    habilitado: 'S',
    esPagada: one.paid ? 'S' : 'N',
    mensajePago: one.paid ? 'Esta cita ya está pagada.' : null,
    fechaReserva: readDay(one.day)!.format('MMM DD, YYYY'),
    horaInicio: clock(one.from),
    horaFin: clock(one.to),
    valor: 40,
    valorCanalVirtual: one.price,
    porcentajeDescuento: 0,
    mensajeReserva: 'Puedes reagendar tu cita las veces que necesites.',
  };
};

const boughtPackage = (sequence: number) => (world: World) => {
  // The sequence must belong to a purchase in this world; destructuring would throw otherwise, and
  // with it the whole inbox request.
  const { patient, offer, validUntil } = purchasesOf(world).find((one) => one.sequence === sequence)!;
  return {
    ...patientData(world, patient, null),
    secuenciaPaquetePaciente: sequence,
    nombrePaquete: offer.name,
    urlImagen: `/outside/imagenes/paquete-${offer.code}.png`,
    esCaducada: false,
    fechaCaducidad: writeDay(readDay(validUntil)!),
  };
};

/**
 * The data is a function rather than an object because the facts it reports may change after the
 * inbox is seeded.
 */
type Entry = { read?: boolean; idReferencial?: number; data?: (world: World) => object };
/**
 * Entries belong to Ana and count as read unless told otherwise; rest is spread last, so its
 * fields win over these defaults.
 */
const entry = (categoria: string, valorTiempo: string, mensajeNotificacion: string, rest: Entry = {}) => ({
  user: ana,
  categoria,
  valorTiempo,
  mensajeNotificacion,
  read: true,
  ...rest,
});

/**
 * The codes follow the position, from 801 to 812, so an entry put in the middle shifts the codes
 * after it. They are unrelated to the package sequence 801 used in the seventh entry. The list is
 * served in this order.
 */
const inbox = seeded(() =>
  [
    entry('PENDIENTE_PAGO', '5 min', 'Tu cita de cardiología está pendiente de pago.', {
      read: false,
      data: payment(502),
    }),
    entry('CITA_CONTROL', '2 h', 'Es momento de agendar el control de pediatría de Luis.', {
      read: false,
      data: followUp(luis, 106),
    }),
    entry('PROXIMA_CITA', '1 d', 'Agendaste una cita de dermatología.', { read: false }),
    entry('ORDEN_HC', '2 d', 'Tu médico te envió nuevas órdenes.'),
    entry('PROMOCION', '3 d', 'Completa tu tratamiento con descuento.', { idReferencial: 1 }),
    entry('PROMOCION', '4 d', 'Tenemos un regalo para tu tratamiento.', { idReferencial: 2 }),
    entry('PAQUETE_COMPRADO', '5 d', 'Tu promoción ya está lista para usar.', {
      data: boughtPackage(801),
    }),
    entry('REAGENDAR_CITA', '6 d', '¿No podrás asistir? Puedes cambiar la fecha de tu cita.'),
    entry('LLAMAR_CCE', '1 sem', 'Necesitamos confirmar tus datos. Llámanos, por favor.'),
    entry('PENDIENTE_PAGO', '1 sem', 'La videoconsulta de Luis está pendiente de pago.', { data: payment(503) }),
    entry('CITA_CONTROL', '2 sem', 'Es momento de agendar tu control de traumatología.', {
      data: followUp(ana, 110, 'Tu seguro debe autorizar esta cita antes de agendarla.'),
    }),
    entry('PROMOCION', '1 mes', 'Aprovecha la promoción del mes en tu tratamiento.', { idReferencial: 3 }),
  ].map((one, i) => ({ ...one, codigoNotificacion: 801 + i })),
);
/**
 * Filters without copying: the entries are the shared ones. A user without entries gets an empty
 * list, not a refusal.
 */
const inboxOf = (world: World, user: unknown) => inbox(world).filter((one) => one.user === user);

/** By the reference of a notification or the queue of a push. Any other has run out. */
const promotions: Record<string, { codigoTratamiento: number; esParticular: boolean }> = {
  1: { codigoTratamiento: 701, esParticular: false },
  2: { codigoTratamiento: 703, esParticular: true },
};

/**
 * From device to user. A device registered again passes to the latest user, while one user may
 * have several devices.
 */
const devices = seeded(() => new Map<string, string>());

/**
 * The inbox answer takes user, read and data out of each entry and puts estado and
 * datosNotificacion in their place.
 */
export const notifications = {
  'GET notificaciones/cantidad': (world, { query }) => ({
    cantidadNotificaciones: inboxOf(world, query.codigoUsuario).filter((one) => !one.read).length,
  }),
  'GET notificaciones/bandeja': (world, { query }) =>
    inboxOf(world, query.codigoUsuario).map(({ user, read, data, ...one }) => ({
      ...one,
      estado: read ? 'LEIDO' : 'ENVIADO',
      numeroContactCenter: Constant.contactCentre,
      datosNotificacion: data?.(world) ?? null,
    })),
  'PUT notificaciones/bandeja/leido/:codigoNotificacion': (world, { path }) => {
    const found = inbox(world).find((one) => one.codigoNotificacion === Number(path.codigoNotificacion));
    // Writes on the shared entry, so the next count is one lower. Marking it again changes
    // nothing.
    (found ?? refuse(404, 'Esta notificación ya no existe.')).read = true;
  },
  'GET tratamientos/notificaciones': (world, { query }) => {
    const offer = promotions[query.valorFiltro ?? ''];
    // Both must match: the treatment of the promotion and the patient who asks. A reference with
    // no promotion, such as 3, leaves offer undefined and finds no treatment.
    const treatment = treatmentsOf(world).find(
      (one) => one.codigoTratamiento === offer?.codigoTratamiento && one.patient === query.virusu,
    );
    // A promotion that doesn't apply is an ordinary answer with its own message, not an error.
    if (!treatment) return { aplicaPromocion: false, mensajePromocion: 'Esta promoción ya no está vigente.' };
    const { codigoEspecialidad, nombreEspecialidad, imagen } = specialtyOf(treatment.codigoEspecialidad)!;
    return {
      ...offer,
      aplicaPromocion: true,
      codigoEspecialidad,
      nombreEspecialidad,
      urlImagenEspecialidad: imagen,
      secuenciaAtenciones: treatment.codigoTratamiento,
    };
  },
  'POST perfil/ingresoDispositivosUsuario': (world, { body: { virUsu, deviceId } }) => {
    // Checked before the Map is written, so a request without a device leaves no entry.
    if (!deviceId) refuse(400, 'Falta el identificador del dispositivo.');
    devices(world).set(deviceId, virUsu);
    return done('Dispositivo registrado.');
  },
} satisfies Endpoints;
