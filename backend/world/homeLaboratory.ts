import { today } from '@/core/dates';
import { iso } from './agenda';
import { seeded } from './world';

/** A visit of the laboratory at a patient's home. It stands among the upcoming appointments. */
export type HomeLaboratoryRequest = {
  codigoSolicitud: number;
  patient: string;
  requestedBy: string;
  /** "2026-01-31", and minutes since midnight. */
  day: string;
  from: number;
  exams: string[];
  price: number;
  paid: boolean;
  /** Ordered by a doctor from outside the network. */
  external: boolean;
  codigoPreTransaccion: number | null;
};

const [ana, luis] = ['0900000001', '0900000019'];
const request = (codigoSolicitud: number, ahead: number, rest: Partial<HomeLaboratoryRequest>) => ({
  codigoSolicitud,
  patient: ana,
  requestedBy: ana,
  day: iso(today().add(ahead, 'day')),
  from: 7 * 60,
  exams: [],
  price: 18,
  paid: false,
  external: false,
  codigoPreTransaccion: null,
  ...rest,
});

export const homeLaboratoryRequests = seeded((): HomeLaboratoryRequest[] => [
  request(601, 10, { exams: ['GLUCOSA EN AYUNAS', 'PERFIL LIPÍDICO'] }),
  request(602, 16, { patient: luis, exams: ['BIOMETRÍA HEMÁTICA'], price: 9, paid: true, external: true }),
]);
