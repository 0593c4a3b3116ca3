/*
 * Answers the requests about a patient's doctors: those already visited with their specialties,
 * the favourites, and the rating of a visit. Visited doctors come from two sources, the fixed list
 * below and the attended appointments of the world, and both pass through the same profile builder
 * before duplicates are dropped. Favourites are kept in `world.favourites`, while ratings have a
 * store of their own for each world. A visit is offered for rating until its rating is stored,
 * after which the same question is answered with null.
 */
import { readDay, writeDay } from '@/core/dates';
import { Constant } from '@/core/settings';
import { done, type Endpoints, refuse } from '../server/api';
import { clock, type Doctor, doctorOf, freeHours, nextDays, specialtyOf } from '../world/agenda';
import { attentionOf, pastAppointments } from '../world/attentions';
import { type Favourite, seeded, type World } from '../world/world';

const ana = '0900000001';

/** Visits from before the appointments that the world holds. */
const earlierVisits: Favourite[] = [
  { user: ana, codigoMedico: 102 },
  { user: ana, codigoMedico: 105 },
  { user: ana, codigoMedico: 111 },
];

/** By the code of the appointment, which is also the key of its rating. */
const ratings = seeded(() => new Map([490, 491].map((code) => [code, { puntaje: 5, observacion: '' }])));

/**
 * Past appointments count as attended when `attentionOf` gives them a number. Both the list of
 * visited doctors and the visit to be rated rest on this filter.
 */
const attended = (world: World, patient: unknown) =>
  pastAppointments(world).filter((one) => one.patient === patient && attentionOf(one));

/**
 * Reads the name by position, surnames first: "PAZ RUIZ LUIS JOSE" gives primerApellido PAZ and
 * primerNombre LUIS. The order of the returned keys matters too, because the rating request joins
 * the values to write the given names first.
 */
const namesOf = ({ nombreMedico }: Doctor) => {
  const [primerApellido, segundoApellido, primerNombre, segundoNombre] = nombreMedico.split(' ');
  return { primerNombre, segundoNombre, primerApellido, segundoApellido };
};
const photoOf = (codigoMedico: number) => `/outside/imagenes/doctor-${codigoMedico}.png`;

/**
 * Takes an earlier visit, an appointment or a favourite alike. Codes leave as text, so callers
 * that need a number convert them back.
 */
const profile = ({ codigoMedico, codigoEspecialidad, online }: Omit<Favourite, 'user'>) => {
  const doctor = doctorOf(codigoMedico);
  // Earlier visits carry no specialty, so the first one that the doctor treats stands in. The
  // lookup must succeed, since the record below reads it without a check.
  const specialty = specialtyOf(codigoEspecialidad ?? doctor.treats[0])!;
  return {
    codigoProfesional: String(codigoMedico),
    ...namesOf(doctor),
    secuenciaPersonal: String(codigoMedico),
    codigoEspecialidad: String(specialty.codigoEspecialidad),
    nombreEspecialidad: specialty.nombreEspecialidad,
    // One doctor has no photo, for which the app has a drawing.
    imagen: codigoMedico === 111 ? null : photoOf(codigoMedico),
    codigoSucursal: String(doctor.centre.codigoSucursal),
    codigoEmpresa: '1',
    esOnline: online ? 'S' : 'N',
    nombreSucursal: online ? 'VIRTUAL' : doctor.centre.nombreSucursal,
    secuencia: String(codigoMedico),
  };
};

/**
 * A Map keeps the place of the first record with a key but the value of the last one: for A1, B,
 * A2 the result is A2, B.
 */
const distinct = <T>(records: T[], keyOf: (record: T) => string) => [
  ...new Map(records.map((one) => [keyOf(one), one])).values(),
];

/**
 * Attended appointments come after the earlier visits so that, for a doctor found in both, the
 * appointment's real specialty and modality win over the defaults.
 */
const doctorsOf = (world: World, user: unknown) =>
  distinct(
    [...earlierVisits.filter((one) => one.user === user), ...attended(world, user)].map(profile),
    (one) => one.codigoProfesional,
  );

/**
 * Adds to the profile what is needed to book again: the codes of the service in the favourite's
 * modality, and the first coming day with a free hour.
 */
const favouriteRecord = (world: World, favourite: Favourite) => {
  const doctor = doctorOf(favourite.codigoMedico);
  const record = profile(favourite);
  // A specialty may lack the modality asked for; the service codes are then undefined instead of
  // the request failing.
  const service = specialtyOf(record.codigoEspecialidad)!.modalidadPrestacionAgenda[
    favourite.online ? 'online' : 'presencial'
  ];
  return {
    ...record,
    codigoPrestacion: service?.codigoPrestacion,
    codigoServicio: service?.codigoServicio,
    idCiudad: doctor.centre.city.codigoCiudad,
    dia:
      nextDays()
        .find((day) => freeHours(world, doctor, day).length)
        ?.format('dddd D [de] MMMM') ?? 'sin horarios',
  };
};

/**
 * Specialties are drawn from doctors already reduced to one record each, then made distinct by
 * specialty and branch. One specialty at two centres therefore gives two entries, while its online
 * doctors share the single branch VIRTUAL.
 */
export const doctors = {
  'GET perfil/doctores': (world, { query }) => doctorsOf(world, query.codigoUsuario),
  'GET perfil/especialidades': (world, { query }) =>
    distinct(doctorsOf(world, query.codigoUsuario), (one) => `${one.codigoEspecialidad} ${one.nombreSucursal}`).map(
      (one) => ({
        codigoEspecialidad: Number(one.codigoEspecialidad),
        nombreEspecialidad: one.nombreEspecialidad,
        codigoEmpresa: 1,
        esOnline: one.esOnline === 'S',
        nombreSucursal: one.nombreSucursal,
        codigoSucursal: one.esOnline === 'S' ? null : Number(one.codigoSucursal),
      }),
    ),

  'GET perfil/doctores/favoritos': (world, { query }) =>
    world.favourites.filter((one) => one.user === query.codigoUsuario).map((one) => favouriteRecord(world, one)),
  'POST perfil/doctores/favoritos/agregar': (world, { query: { codigoUsuario: user = '' }, body, authorization }) => {
    // The checks run from authorization to doctor to specialty, and the code after each relies on
    // `refuse` not returning.
    if (authorization !== `Basic ${Constant.favoriteDoctorCredential}`)
      refuse(401, 'No pudimos autorizar tu solicitud.');
    const { codigoMedico, treats } =
      doctorOf(Number(body.codigoProfesional)) ?? refuse(404, 'No encontramos a este doctor.');
    const codigoEspecialidad = Number(body.codigoEspecialidad);
    // An absent specialty becomes NaN, which is not among the doctor's codes, so it is refused
    // here as well.
    if (!treats.includes(codigoEspecialidad)) refuse(400, 'Este doctor no atiende esa especialidad.');
    // The pair of user and doctor is unique, whatever the specialty. Adding it again is answered
    // as a success and leaves the first specialty and modality as they were.
    if (world.favourites.some((one) => one.user === user && one.codigoMedico === codigoMedico)) {
      return done('Este doctor ya está en tus favoritos.');
    }
    // A request that leaves out `esOnline` is stored as online; it takes an explicit N to store a
    // visit in person.
    world.favourites.push({ user, codigoMedico, codigoEspecialidad, online: body.esOnline !== 'N' });
    return done('Doctor agregado a tus favoritos.');
  },
  'DELETE perfil/doctores/favoritos/eliminar': (world, { query }) => {
    // `secuenciaDoctor` is the doctor's code, the same value that the records give as `secuencia`.
    const gone =
      world.favourites.find(
        (one) => one.user === query.codigoUsuario && one.codigoMedico === Number(query.secuenciaDoctor),
      ) ?? refuse(404, 'Este doctor ya no está en tus favoritos.');
    world.favourites = world.favourites.filter((one) => one !== gone);
    return done('Doctor eliminado de tus favoritos.');
  },

  'GET perfil/pedienteCalificaciones': (world, { query }) => {
    const visit = attended(world, query.numeroIdentificacion).find(
      (one) => one.codigoReserva === Number(query.secuenciaAtencion),
    );
    // Null covers both cases, no attended visit with this number and a visit already rated.
    if (!visit || ratings(world).has(visit.codigoReserva)) return null;
    const names = namesOf(doctorOf(visit.codigoMedico));
    const { nombreEspecialidad, nombreSucursal } = profile(visit);
    return [
      {
        ...names,
        nombreCompletoProfesional: Object.values(names).join(' '),
        nombreEspecialidad,
        nombreSucursal,
        fechaReserva: writeDay(readDay(visit.day)!),
        horaReserva: clock(visit.from),
        fotoProfesional: photoOf(visit.codigoMedico),
        secuenciaCalificacion: visit.codigoReserva,
      },
    ];
  },
  'PUT perfil/calificacion/:key': (world, { path, body: { puntaje, observacion } }) => {
    const key = Number(path.key);
    if (!world.appointments.some((one) => one.codigoReserva === key)) refuse(404, 'No encontramos esta atención.');
    if (ratings(world).has(key)) refuse(400, 'Ya calificaste la atención de este médico.');
    // The comparison is strict, so the text "5" is refused like 0, 6 or 4.5.
    if (![1, 2, 3, 4, 5].includes(puntaje)) refuse(400, 'Escoge de una a cinco estrellas.');
    // Stored under the appointment's code, which is what makes the check above refuse a second
    // rating.
    ratings(world).set(key, { puntaje, observacion });
    return done('Gracias por tu calificación.');
  },
} satisfies Endpoints;
