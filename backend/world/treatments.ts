import { today } from '@/core/dates';
import { isPaid, lineKey } from './billing';
import { type Appointment, seeded, type World } from './world';

// What doctors have ordered. Whether a line is booked or paid is never stored here: the agenda and the books say so.

export type LineKind =
  'prescription' | 'laboratory' | 'imaging' | 'procedure' | 'consultation' | 'therapy' | 'session' | 'dentistry';

export type Exam = { lineaDetalle: number; name: string; price: number; payable: boolean; tax?: number };

type Details = {
  codigoEspecialidad?: number;
  online?: boolean;
  price?: number;
  /** Bought before the world began. */
  bought?: boolean;
  done?: boolean;
  expired?: boolean;
  /** The network has no such specialty: the patient goes elsewhere and says when he has. */
  external?: boolean;
  /** Booked by the contact centre only. */
  byPhone?: boolean;
  homeService?: boolean;
  bookingBlocked?: string;
  paymentBlocked?: string;
  exams?: Exam[];
  /** What is done in a dental session. */
  procedures?: string[];
};
type LineSeed = Details & { kind: LineKind; name: string; price: number };

export type Line = LineSeed & {
  /** Its number in the treatment. */
  number: number;
  numeroOrden: number;
  lineaDetalle: number;
  /** Its number among the treatment's lines of the same kind: therapy 3, session 2. */
  place: number;
};

export type Treatment = {
  codigoTratamiento: number;
  patient: string;
  codigoMedico: number;
  codigoEspecialidad: number;
  codigoConvenio: string | null;
  daysAgo: number;
  /** The discount, in per cent, for buying it in the app. */
  promotion?: number;
  /** How many therapies can be booked in one pass; without it they are listed one by one. */
  therapiesAtOnce?: number;
  lines: Line[];
};

const lineOf =
  (kind: LineKind, price: number, codigoEspecialidad?: number) =>
  (name: string, details: Details = {}): LineSeed => ({ kind, name, price, codigoEspecialidad, ...details });
const prescription = lineOf('prescription', 0);
const imaging = lineOf('imaging', 40, 11);
const procedure = lineOf('procedure', 40, 1);
const consultation = lineOf('consultation', 40);
const therapy = lineOf('therapy', 40, 9);
const session = lineOf('session', 40, 6);
const dentistry = lineOf('dentistry', 40, 6);

const exams: [name: string, price: number, payable?: boolean][] = [
  ['BIOMETRÍA HEMÁTICA', 12],
  ['GLUCOSA EN AYUNAS', 6],
  ['PERFIL LIPÍDICO', 22],
  ['CULTIVO ESPECIAL', 18, false],
];
const laboratory = (name: string, count: number, details: Details = {}) => {
  const ordered = exams
    .slice(0, count)
    .map(([name, price, payable = true], index) => ({ lineaDetalle: index + 1, name, price, payable }));
  const price = ordered.reduce((sum, exam) => sum + (exam.payable ? exam.price : 0), 0);
  return lineOf('laboratory', price)(name, { exams: ordered, ...details });
};

const therapies = (count: number, details: (place: number) => Details = () => ({})) =>
  Array.from({ length: count }, (_, index) => therapy(`TERAPIA FÍSICA ${index + 1}`, details(index + 1)));

/** Each line is an order of its own, but the therapies of a treatment are lines of one. */
const treatment = (
  codigoTratamiento: number,
  [patient, codigoMedico, codigoEspecialidad]: [string, number, number],
  rest: Pick<Treatment, 'codigoConvenio' | 'daysAgo' | 'promotion' | 'therapiesAtOnce'>,
  seeds: LineSeed[],
): Treatment => ({
  codigoTratamiento,
  patient,
  codigoMedico,
  codigoEspecialidad,
  ...rest,
  lines: seeds.map((seed, index) => {
    const place = seeds.slice(0, index + 1).filter(({ kind }) => kind === seed.kind).length;
    const shared = seed.kind === 'therapy';
    const first = shared ? seeds.findIndex(({ kind }) => kind === 'therapy') : index;
    const numeroOrden = codigoTratamiento * 100 + first + 1;
    return { ...seed, number: index + 1, place, numeroOrden, lineaDetalle: shared ? place : 1 };
  }),
});

const [ana, luis, sara] = ['0900000001', '0900000019', '0900000050'];
const done = { done: true };
const expired = { expired: true };

/** More than a year old, so that only the lists of orders show them: enough for three pages of each. */
const olderTreatments = () =>
  Array.from({ length: 22 }, (_, index) => {
    const [doctor, specialty] = [
      [101, 1],
      [104, 4],
      [110, 10],
    ][index % 3] as [number, number];
    const part = ['RODILLA', 'HOMBRO', 'COLUMNA', 'TÓRAX'][index % 4];
    return treatment(
      720 + index,
      [ana, doctor, specialty],
      { codigoConvenio: index % 2 ? null : '15', daysAgo: 400 + 30 * index },
      [
        imaging(`RADIOGRAFÍA DE ${part}`, expired),
        laboratory('EXÁMENES DE CONTROL', 2, expired),
        prescription('RECETA DE CONTROL', expired),
        ...therapies(2, (place) => (place === 1 ? done : expired)),
        imaging(`ECOGRAFÍA DE ${part}`, done),
        laboratory('EXÁMENES DE RUTINA', 2, done),
        prescription('RECETA MÉDICA', done),
      ],
    );
  });

export const treatmentsOf = seeded((): Treatment[] => [
  treatment(701, [ana, 105, 3], { codigoConvenio: '15', daysAgo: 40, promotion: 10 }, [
    consultation('CONTROL DE GINECOLOGÍA', { codigoEspecialidad: 3 }),
    prescription('RECETA MÉDICA'),
    laboratory('EXÁMENES DE LABORATORIO', 4),
    imaging('ECOGRAFÍA PÉLVICA'),
    imaging('MAMOGRAFÍA BILATERAL'),
    consultation('CONSULTA DE NUTRICIÓN', { codigoEspecialidad: 5, online: true, price: 30 }),
    procedure('COLPOSCOPÍA', { codigoEspecialidad: 3, byPhone: true }),
    imaging('DENSITOMETRÍA ÓSEA', expired),
    laboratory('PERFIL HORMONAL', 2, { homeService: true }),
    prescription('RECETA DE VITAMINAS', done),
    laboratory('EXÁMENES DE INGRESO', 2, done),
    imaging('ECOGRAFÍA DE MAMA', done),
  ]),
  treatment(
    702,
    [ana, 109, 9],
    { codigoConvenio: '15', daysAgo: 20, therapiesAtOnce: 3, promotion: 10 },
    therapies(10, (place) => ({ done: place <= 2, expired: place === 10 })),
  ),
  treatment(703, [ana, 110, 10], { codigoConvenio: null, daysAgo: 5, promotion: 15 }, [
    imaging('RADIOGRAFÍA DE TOBILLO'),
    ...therapies(3),
    laboratory('EXÁMENES PREOPERATORIOS', 3),
    prescription('RECETA DE ANALGÉSICOS'),
  ]),
  treatment(704, [ana, 104, 4], { codigoConvenio: '22', daysAgo: 60 }, [
    consultation('GINECOLOGÍA EN LÍNEA', { codigoEspecialidad: 3, online: true, price: 30 }),
    procedure('ELECTROCARDIOGRAMA', { bought: true }),
    procedure('PRUEBA DE ESFUERZO', {
      bookingBlocked: 'Tu seguro debe autorizar este procedimiento antes de agendarlo.',
    }),
    procedure('INTERCONSULTA DE GENÉTICA', { external: true, byPhone: true }),
    imaging('RESONANCIA MAGNÉTICA', { paymentBlocked: 'Este servicio se paga en la caja de la central médica.' }),
    laboratory('PERFIL METABÓLICO', 3, { bought: true }),
    laboratory('PRUEBAS DE ALERGIA', 1, { paymentBlocked: 'Estos exámenes se pagan en la caja de la central médica.' }),
    prescription('RECETA DE ANTIBIÓTICOS', expired),
  ]),
  treatment(705, [luis, 111, 6], { codigoConvenio: '15', daysAgo: 15 }, [
    session('SESIÓN 1', { done: true, procedures: ['LIMPIEZA DENTAL', 'APLICACIÓN DE FLÚOR'] }),
    session('SESIÓN 2', { procedures: ['SELLANTE EN MOLAR SUPERIOR', 'SELLANTE EN MOLAR INFERIOR'] }),
    session('SESIÓN 3', { procedures: ['RESTAURACIÓN CON RESINA', 'PULIDO'] }),
    session('SESIÓN 4', { procedures: ['CONTROL FINAL'] }),
    dentistry('EVALUACIÓN DE ORTODONCIA', { byPhone: true, procedures: ['ESTUDIO DE MODELOS'] }),
  ]),
  treatment(
    706,
    [ana, 110, 10],
    { codigoConvenio: '40', daysAgo: 200, therapiesAtOnce: 5 },
    therapies(4, () => ({ bookingBlocked: 'Tu plan ya no está vigente.' })),
  ),
  treatment(707, [ana, 101, 1], { codigoConvenio: '15', daysAgo: 90 }, [
    procedure('ECOCARDIOGRAMA', done),
    laboratory('PERFIL CARDÍACO', 3, done),
    prescription('RECETA MÉDICA', done),
  ]),
  treatment(708, [luis, 106, 8], { codigoConvenio: '15', daysAgo: 25 }, [
    prescription('RECETA PEDIÁTRICA'),
    laboratory('EXÁMENES DE CRECIMIENTO', 2),
    imaging('RADIOGRAFÍA DE MANO'),
    ...therapies(1),
    imaging('RADIOGRAFÍA DE TÓRAX', done),
  ]),
  treatment(709, [luis, 106, 8], { codigoConvenio: null, daysAgo: 120 }, [
    prescription('RECETA PARA LA TOS', done),
    laboratory('EXÁMENES DE RUTINA', 1, done),
  ]),
  treatment(710, [sara, 104, 2], { codigoConvenio: '22', daysAgo: 10 }, [prescription('RECETA MÉDICA')]),
  treatment(719, [ana, 104, 4], { codigoConvenio: null, daysAgo: 380 }, [
    laboratory('CHEQUEO ANUAL', 0, {
      exams: [
        { lineaDetalle: 1, name: 'EXAMEN DE ORINA', price: 5.5, payable: true },
        { lineaDetalle: 2, name: 'KIT DE TOMA DE MUESTRA', price: 8, payable: true, tax: 1.2 },
      ],
    }),
  ]),
  ...olderTreatments(),
]);

export const treatmentOf = (world: World, code: unknown) =>
  treatmentsOf(world).find((one) => one.codigoTratamiento === Number(code));

export const dayOf = ({ daysAgo }: Treatment) => today().subtract(daysAgo, 'day');

/** The line of an order. Every exam of a laboratory order belongs to its one line. */
export const lineOfOrder = (world: World, numeroOrden: unknown, lineaDetalle: unknown) => {
  const treatment = treatmentOf(world, Math.floor(Number(numeroOrden) / 100));
  const line = treatment?.lines.find(
    (one) => one.numeroOrden === Number(numeroOrden) && (one.exams || one.lineaDetalle === Number(lineaDetalle)),
  );
  return treatment && line && { treatment, line };
};

/** What an appointment is by the line that it is booked for: an image, a procedure, a dental session. */
export const natureOfLine = (world: World, numeroOrden: unknown, lineaDetalle: unknown): Partial<Appointment> => {
  const { treatment, line } = lineOfOrder(world, numeroOrden, lineaDetalle) ?? {};
  if (line?.kind === 'imaging' || line?.kind === 'procedure') return { service: line.kind };
  return line?.procedures ? { secuenciaPlanTto: treatment?.codigoTratamiento, numeroSesion: line.place } : {};
};

export const appointmentOfLine = (world: World, line: Line) =>
  world.appointments.find(
    (one) => Number(one.numeroOrden) === line.numeroOrden && Number(one.lineaDetalle) === line.lineaDetalle,
  );

/** The exams of a laboratory order that can still be paid in the app. */
export const unpaidExams = (world: World, line: Line) =>
  (line.exams ?? []).filter((exam) => exam.payable && !isPaid(world, lineKey(line.numeroOrden, exam.lineaDetalle)));

export const isLinePaid = (world: World, line: Line) => {
  if (line.bought || line.done) return true;
  if (line.exams) return !unpaidExams(world, line).length;
  return isPaid(world, lineKey(line.numeroOrden, line.lineaDetalle)) || !!appointmentOfLine(world, line)?.paid;
};
