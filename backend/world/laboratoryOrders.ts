import { now } from '@/core/dates';
import { seeded } from './world';

export const exams = {
  'GLUCOSA EN AYUNAS': { price: 4.5, preparation: ['AYUNO DE 8 HORAS.', 'PUEDES TOMAR AGUA.'] },
  'PERFIL LIPÍDICO': { price: 13.5, preparation: ['AYUNO DE 12 HORAS.', 'NO TOMES ALCOHOL EL DÍA ANTERIOR.'] },
  'EXAMEN DE ORINA': { price: 5, preparation: ['RECOGE LA PRIMERA ORINA DE LA MAÑANA EN UN FRASCO ESTÉRIL.'] },
  'BIOMETRÍA HEMÁTICA': { price: 9, preparation: [] },
  'HORMONA TIROIDEA TSH': { price: 12, preparation: [] },
};
export type Exam = keyof typeof exams;

/** Exams that a patient has asked the laboratory for. An adviser reviews the request and names them. */
export type LaboratoryOrder = {
  codigoSolicitud: number;
  patient: string;
  requestedBy: string;
  /** In review, waiting for a call, approved. What follows is told by its visit and its payment. */
  state: 'REV' | 'REC' | 'APR';
  /** Written by a doctor from outside the network. */
  external: boolean;
  atHome: boolean;
  exams: Exam[];
  payable: boolean;
  /** The insurer has to be called before it is paid. */
  needsAuthorisation?: boolean;
  received: string;
  direccion: string;
  telefono: string;
  latitud: number;
  longitud: number;
};

const [ana, luis, sara] = ['0900000001', '0900000019', '0900000050'];
const order = (codigoSolicitud: number, daysAgo: number, rest: Partial<LaboratoryOrder>): LaboratoryOrder => ({
  codigoSolicitud,
  patient: ana,
  requestedBy: ana,
  state: 'APR',
  external: true,
  atHome: false,
  exams: [],
  payable: true,
  received: now().subtract(daysAgo, 'day').hour(9).minute(15).toISOString(),
  direccion: 'Av. 9 de Octubre 100',
  telefono: '0990000001',
  latitud: -2.1895,
  longitud: -79.8865,
  ...rest,
});

/** Newest first. */
export const laboratoryOrders = seeded(() => [
  order(618, 1, { patient: luis, exams: ['EXAMEN DE ORINA'] }),
  order(617, 1, { patient: sara, atHome: true, exams: ['GLUCOSA EN AYUNAS'], needsAuthorisation: true }),
  order(616, 1, { state: 'REV' }),
  order(615, 2, { atHome: true, exams: ['GLUCOSA EN AYUNAS', 'PERFIL LIPÍDICO', 'EXAMEN DE ORINA'] }),
  order(614, 3, { exams: ['BIOMETRÍA HEMÁTICA', 'HORMONA TIROIDEA TSH'] }),
  order(613, 4, { state: 'REC' }),
  order(612, 5, { exams: ['PERFIL LIPÍDICO'], payable: false }),
  order(611, 6, { atHome: true, exams: ['HORMONA TIROIDEA TSH'], payable: false }),
  order(602, 8, { patient: luis, atHome: true, exams: ['BIOMETRÍA HEMÁTICA'] }),
]);
