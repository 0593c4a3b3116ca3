import { createHash } from 'node:crypto';
import { readDay, today, writeDay } from '@/core/dates';
import { doctorOf, type Hour, iso } from './agenda';
import { cities, cityNamed } from './places';

export type Person = {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  numeroPaciente: string;
  primerNombre: string;
  segundoNombre: string | null;
  primerApellido: string;
  segundoApellido: string | null;
  genero: 'F' | 'M';
  fechaNacimiento: string;
  codigoCiudad: number | null;
  direccion: string | null;
  telefono: string | null;
  correo: string | null;
  /** Codes of the insurance plans. */
  agreements: string[];
};

export type Account = { digest: string; active: boolean; mayReset: boolean; tourDue: boolean };

/** `usuario` has `persona` in his family group. `esAdmin` "S" lets her see and do for him what he can himself. */
export type Relation = {
  idRelacion: number;
  usuario: string;
  persona: string;
  parentesco: string;
  esAdmin: 'S' | 'N';
};

export type Appointment = Hour & {
  codigoReserva: number;
  patient: string;
  bookedBy: string;
  codigoEspecialidad: number;
  online: boolean;
  codigoConvenio: string | null;
  /** What the patient pays. The invoice shows the rest of `listPrice`, less `discount`, as his agreement's share. */
  price: number;
  listPrice?: number;
  discount?: number;
  paid: boolean;
  /** Walked in at a centre for priority attention. */
  admitted?: boolean;
  /** The patient didn't come. */
  missed?: boolean;
  /** What it is, when it is no consultation and no therapy. */
  service?: 'imaging' | 'procedure';
  /** The plan and the number of a dental session. */
  secuenciaPlanTto?: number | null;
  numeroSesion?: number | null;
  /** What the network doesn't allow with it in the app. */
  restriction?: 'pay at the desk' | 'fixed date' | 'in person only';
  esEmbarazada?: string | null;
  numeroOrden?: number | null;
  lineaDetalle?: number | null;
  codigoEmpOrden?: number | null;
  secuenciaPaquetePaciente?: number | null;
};

/** A user's doctor: in person and in the doctor's first specialty, unless it says otherwise. */
export type Favourite = { user: string; codigoMedico: number; codigoEspecialidad?: number; online?: boolean };

type Seed = Pick<Appointment, 'codigoReserva' | 'patient' | 'codigoMedico'> & Partial<Appointment>;

/** What the app signs in with. The world keeps no password. */
export const digest = (password: string) => createHash('sha1').update(password).digest('hex');

/** The one-time code that is right, wherever the app asks for one. */
export const rightCode = 123456;

/** What happens to a payment card is told by the last digits of its number. */
const cards = { '0001': 'accepted', '0002': 'refused', '0003': 'asks for a code', '0004': 'already saved' } as const;
export const cardIs = (number: unknown) => cards[String(number).slice(-4) as keyof typeof cards] ?? 'accepted';

const identityCard = 2;
const person = (
  numeroIdentificacion: string,
  name: string,
  genero: 'F' | 'M',
  age: number,
  rest: Partial<Person> = {},
): Person => {
  const [primerNombre, primerApellido, segundoApellido] = name.split(' ') as [string, string, string];
  return {
    tipoIdentificacion: identityCard,
    numeroIdentificacion,
    numeroPaciente: String(1000 + Number(numeroIdentificacion.slice(-3))),
    primerNombre,
    segundoNombre: null,
    primerApellido,
    segundoApellido,
    genero,
    fechaNacimiento: writeDay(today().subtract(age, 'year').subtract(100, 'day')),
    codigoCiudad: cityNamed('Guayaquil').codigoCiudad,
    direccion: 'Av. 9 de Octubre 100',
    telefono: '0990000001',
    correo: `${primerNombre}.${primerApellido}@example.com`.toLowerCase(),
    agreements: [],
    ...rest,
  };
};

const [ana, luis, eva, leo, sara] = ['0900000001', '0900000019', '0900000027', '0900000043', '0900000050'] as const;

/** The same at every start. Ages, appointments and results never grow old: all dates are counted from today. */
export const newWorld = () => {
  const account = (active = true): Account => ({ digest: digest('Clave123'), active, mayReset: false, tourDue: false });
  const appointment = ({ ahead, hour, ...rest }: { ahead: number; hour: number } & Seed): Appointment => ({
    bookedBy: ana,
    codigoEspecialidad: doctorOf(rest.codigoMedico).treats[0]!,
    day: iso(today().add(ahead, 'day')),
    from: hour * 60,
    to: hour * 60 + 30,
    online: false,
    codigoConvenio: '15',
    price: 10,
    paid: false,
    ...rest,
  });

  return {
    people: [
      person(ana, 'Ana Ruiz Mora', 'F', 38, { agreements: ['15', '22', '31', '40', '45'] }),
      person(luis, 'Luis Paz Ruiz', 'M', 9, { correo: null, agreements: ['15'] }),
      person(eva, 'Eva Mora Gil', 'F', 64, { codigoCiudad: cityNamed('Quito').codigoCiudad }),
      person(leo, 'Leo Gil Paz', 'M', 45, { codigoCiudad: null, telefono: null }),
      person(sara, 'Sara Paz Gil', 'F', 35, { agreements: ['22'] }),
    ],
    accounts: new Map([
      [ana, account()],
      [eva, account()],
      [leo, account(false)],
    ] as [string, Account][]),
    relations: [
      { idRelacion: 1, usuario: ana, persona: luis, parentesco: 'Hijo(a)', esAdmin: 'N' },
      { idRelacion: 2, usuario: ana, persona: sara, parentesco: 'Hermano(a)', esAdmin: 'N' },
      { idRelacion: 3, usuario: luis, persona: ana, parentesco: 'Madre', esAdmin: 'S' },
    ] as Relation[],
    appointments: [
      appointment({ codigoReserva: 501, patient: ana, codigoMedico: 101, ahead: -30, hour: 9, paid: true }),
      appointment({ codigoReserva: 502, patient: ana, codigoMedico: 101, ahead: 7, hour: 10 }),
      appointment({
        codigoReserva: 503,
        patient: luis,
        codigoMedico: 106,
        ahead: 8,
        hour: 11,
        online: true,
        paid: true,
      }),
      ...(
        [
          [490, ana, 106, -60, { codigoEspecialidad: 5, online: true, paid: true }],
          [491, luis, 106, -20, { paid: true }],
          [492, ana, 110, -75, { missed: true }],
          [493, ana, 116, -90, { service: 'imaging', paid: true }],
          [504, ana, 104, 9, { paid: true }],
          [505, ana, 111, 11, { codigoEspecialidad: 6, secuenciaPlanTto: 51, numeroSesion: 2, price: 35 }],
          [506, luis, 111, 12, { codigoEspecialidad: 6, secuenciaPlanTto: 52, numeroSesion: 1, paid: true }],
          [507, sara, 110, 13, { codigoConvenio: null, price: 40, restriction: 'pay at the desk' }],
          [508, sara, 105, 14, { codigoConvenio: '22', paid: true, restriction: 'in person only' }],
          [509, luis, 108, 17, { paid: true, restriction: 'fixed date' }],
          [510, ana, 112, 1, { codigoEspecialidad: 4, admitted: true, from: 6 * 60, to: 6 * 60 + 30 }],
          [
            531,
            ana,
            110,
            20,
            {
              codigoConvenio: null,
              price: 0,
              paid: true,
              secuenciaPaquetePaciente: 802,
              numeroOrden: 80_802,
              lineaDetalle: 1,
            },
          ],
        ] satisfies [number, string, number, number, Partial<Appointment>][]
      ).map(([codigoReserva, patient, codigoMedico, ahead, rest]) =>
        appointment({ codigoReserva, patient, codigoMedico, ahead, hour: doctorOf(codigoMedico).from, ...rest }),
      ),
      // Booked for lines of treatments.
      appointment({
        codigoReserva: 521,
        patient: ana,
        codigoMedico: 116,
        service: 'imaging',
        ahead: 16,
        hour: 9,
        numeroOrden: 70105,
        lineaDetalle: 1,
        codigoEmpOrden: 1,
      }),
      appointment({
        codigoReserva: 522,
        patient: ana,
        codigoMedico: 106,
        codigoEspecialidad: 5,
        ahead: 17,
        hour: 15,
        online: true,
        paid: true,
        numeroOrden: 70106,
        lineaDetalle: 1,
        codigoEmpOrden: 1,
      }),
      appointment({
        codigoReserva: 523,
        patient: ana,
        codigoMedico: 109,
        ahead: 18,
        hour: 8,
        numeroOrden: 70201,
        lineaDetalle: 3,
        codigoEmpOrden: 1,
      }),
      appointment({
        codigoReserva: 524,
        patient: luis,
        codigoMedico: 111,
        codigoEspecialidad: 6,
        ahead: 19,
        hour: 15,
        paid: true,
        secuenciaPlanTto: 705,
        numeroSesion: 2,
        numeroOrden: 70502,
        lineaDetalle: 1,
        codigoEmpOrden: 1,
      }),
    ],
    favourites: [{ user: ana, codigoMedico: 102 }] as Favourite[],
    /** The last number given to a new person, relation, appointment or pre-transaction. */
    issued: 2000,
    /** Plays servers that do a thing again when they are asked again. Nothing promises that the real ones don't. */
    allowsRepeats: false,
  };
};
export type World = ReturnType<typeof newWorld>;

/** Seed data that one feature keeps to itself: made for each world at its first use, and gone with a reset. */
export const seeded = <T>(make: (world: World) => T) => {
  const made = new WeakMap<World, T>();
  return (world: World) => {
    if (!made.has(world)) made.set(world, make(world));
    return made.get(world)!;
  };
};

export const personOf = (world: World, numeroIdentificacion: unknown) =>
  world.people.find((one) => one.numeroIdentificacion === String(numeroIdentificacion));
export const patientOf = (world: World, numeroPaciente: unknown) =>
  world.people.find((one) => one.numeroPaciente === String(numeroPaciente));

export const fullName = ({ primerNombre, segundoNombre, primerApellido, segundoApellido }: Person) =>
  [primerNombre, segundoNombre, primerApellido, segundoApellido].filter(Boolean).join(' ');
export const ageOf = ({ fechaNacimiento }: Person) => String(today().diff(readDay(fechaNacimiento), 'year'));
export const cityOf = ({ codigoCiudad }: Person) => cities.find((one) => one.codigoCiudad === codigoCiudad);

/** Whether a user may see another person's health data: his own always, a relative's with her permission. */
export const manages = (world: World, user: string, patient: string) =>
  user === patient ||
  world.relations.some((one) => one.usuario === patient && one.persona === user && one.esAdmin === 'S');
