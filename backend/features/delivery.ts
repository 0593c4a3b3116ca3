import { now } from '@/core/dates';
import { json } from '../gateways/responses';
import { done, type Endpoints, refuse, refuseRepeat } from '../server/api';
import { sells } from '../world/billing';
import { homeLaboratoryRequests } from '../world/homeLaboratory';
import { type Exam, exams, laboratoryOrders } from '../world/laboratoryOrders';
import { cityNamed } from '../world/places';
import { personOf, seeded, type World } from '../world/world';

const servedCities = ['Guayaquil', 'Samborondón', 'Quito', 'Cuenca'].map(cityNamed);
const pharmacyRequests = seeded(() => new Set<string>());

const contact = ['tipoIdentificacionPaciente', 'identificacionPaciente', 'nombrePaciente', 'telefono'];
const patientOfRequest = (world: World, body: Record<string, unknown>, needed: string[]) => {
  const missing = [...contact, ...needed].find((field) => !String(body[field] ?? '').trim());
  if (missing) refuse(400, `Falta el dato ${missing} en tu solicitud.`);
  const person = personOf(world, body.identificacionPaciente) ?? refuse(404, 'No encontramos al paciente.');
  return person.numeroIdentificacion;
};

const checkFiles = (files: File[]) => {
  if (files.length < 1 || files.length > 5) refuse(400, 'Adjunta entre 1 y 5 archivos.');
  const fits = ({ size, type }: File) =>
    size > 0 && size <= 8 * 2 ** 20 && /^(application\/pdf|image\/(jpe?g|png))$/.test(type);
  if (!files.every(fits)) refuse(400, 'No pudimos leer uno de tus archivos.');
};

const visitOf = (world: World, code: unknown) =>
  homeLaboratoryRequests(world).find((one) => one.codigoSolicitud === Number(code));
const orderOf = (world: World, code: unknown) =>
  laboratoryOrders(world).find((one) => one.codigoSolicitud === Number(code));

sells('DOMICILIO', (world, { codigoSolicitud, idPaciente }) => {
  const visit = visitOf(world, codigoSolicitud) ?? refuse(404, 'Agenda la visita antes de pagarla.');
  if (personOf(world, visit.patient)?.numeroPaciente !== String(idPaciente))
    refuse(400, 'La solicitud no es de este paciente.');
  const order = orderOf(world, codigoSolicitud);
  return {
    patient: visit.patient,
    items: visit.exams.map((name) => ({ name, price: exams[name as Exam]?.price ?? visit.price / visit.exams.length })),
    insuranceNotice: order?.needsAuthorisation
      ? {
          mensajeValidacion1: 'Tu seguro debe *autorizar estos exámenes* antes del pago.',
          mensajeValidacion2: 'Llámanos y te ayudamos. Tu visita ya está reservada.',
          numeroContactCenter: '046009600',
        }
      : undefined,
    check: () => {
      if (visit.paid) refuseRepeat(world, 'Esta visita ya está pagada.');
      if (order && !order.payable) refuse(400, 'Esta visita se paga en tu domicilio.');
    },
    onPaid: () => {
      visit.paid = true;
    },
  };
});

export const delivery = {
  'GET domicilio/laboratorio/ciudades': () =>
    servedCities.map(({ codigoCiudad, nombreCiudad }) => ({ secuencialCiudad: codigoCiudad, nombreCiudad })),

  'POST domicilio/farmacia/solicitud': (world, { body }) => {
    const patient = patientOfRequest(world, body, ['direccion', 'mail', 'origenInvocacion']);
    const key = `${patient} ${body.direccion}`;
    // The pharmacy turns a request down under the status 200.
    if (pharmacyRequests(world).has(key)) {
      const message = 'Ya recibimos tu solicitud para esta dirección. Pronto te llamaremos.';
      return json({ code: 400, success: false, message, data: null });
    }
    pharmacyRequests(world).add(key);
    return done('Recibimos tu solicitud. Un asesor de farmacia te llamará para coordinar la entrega.');
  },

  'POST domicilio/laboratorio/solicitud': (world, { body }) => {
    const external = body.origenInvocacion === 'APP_EXTERNA';
    const atHome = body.esDomicilio === 'true';
    const patient = patientOfRequest(world, body, [
      'latitud',
      'longitud',
      'codigoCiudad',
      ...(atHome ? ['direccion'] : []),
    ]);
    if (external) checkFiles([body.file ?? []].flat());
    laboratoryOrders(world).unshift({
      codigoSolicitud: ++world.issued,
      patient,
      // The request doesn't say who sends it.
      requestedBy:
        world.relations.find((one) => one.persona === patient && world.accounts.has(one.usuario))?.usuario ?? patient,
      state: 'REV',
      external,
      atHome,
      exams: [],
      payable: true,
      received: now().toISOString(),
      direccion: body.direccion,
      telefono: body.telefono,
      latitud: Number(body.latitud),
      longitud: Number(body.longitud),
    });
    return done('Recibimos tu solicitud. Un asesor de laboratorio te llamará para coordinar la visita.');
  },

  'GET domicilio/laboratorio/preparacionPrevia': (world, { query: { codigoSolicitud } }) => {
    const request = orderOf(world, codigoSolicitud) ?? visitOf(world, codigoSolicitud);
    return (request ?? refuse(404, 'No encontramos esta solicitud.')).exams
      .map((name, i) => ({
        secuencialPreparacion: i + 1,
        nombrePreparacion: `PREPARACIÓN PARA ${name}`,
        examenes: name,
        preparacionPrevia: exams[name as Exam]?.preparation ?? [],
      }))
      .filter(({ preparacionPrevia }) => preparacionPrevia.length);
  },
} satisfies Endpoints;
