import { RequestError, somethingWrong } from '@/core/answer';
import { insurerValidation } from '@/features/booking';
import type {
  CompatibleTreatment,
  Convention,
  ConventionValidate,
  SpecialtyList,
} from '@/features/booking/data/records';
import {
  IntelligentSchedulingConventionValidate,
  IntelligentSchedulingtreaTmentCompatibleTreatment,
} from '@/store/assistant/actions';
import { defaultConvention } from '@/store/booking/agreements';
import { request } from '@/store/request';

export type Wish = {
  idPaciente: string | null;
  convention: Convention;
  specialty: SpecialtyList;
  codigoRastreo: string | null;
};

export type Outcome =
  | { is: 'refused'; refusal: ConventionValidate }
  | { is: 'closed' | 'needs an order' }
  /** `treatment` is the one that the appointment belongs to. */
  | { is: 'allowed'; treatment: CompatibleTreatment | null; asksPregnancy: boolean };

const isPrivate = (convention: Convention) => convention.nombreConvenio === defaultConvention.nombreConvenio;

/** Why an agreement refuses a service or a modality; null when it allows it. A private patient is never refused. */
export const refusalOf = (convention: Convention, verdict: ConventionValidate) =>
  verdict.permiteReserva === 'N' && !isPrivate(convention) ? verdict : null;

/** From a specialty to the search: past the agreement, a treatment under way, the need of an order, and the insurer. */
export const checkSpecialty = async (
  { idPaciente, convention, specialty, codigoRastreo }: Wish,
  isForTreatment: (treatment: CompatibleTreatment) => Promise<boolean | null>,
): Promise<Outcome> => {
  const { codigoServicio, codigoPrestacion } = specialty.modalidadPrestacionAgenda.presencial ?? {};
  const code = convention.codigoConvenio;

  const verdict = await request(
    IntelligentSchedulingConventionValidate(
      1,
      false,
      code,
      '',
      codigoServicio ?? '',
      codigoPrestacion ?? '',
      codigoRastreo,
    ),
  );
  const refusal = refusalOf(convention, verdict);
  if (refusal) return { is: 'refused', refusal };
  if (verdict.permiteReserva !== 'S' && !isPrivate(convention)) throw new RequestError(somethingWrong);

  const pending = await request(
    IntelligentSchedulingtreaTmentCompatibleTreatment(
      1,
      Number(idPaciente),
      codigoPrestacion ?? 0,
      codigoServicio ?? 0,
      code,
      idPaciente,
      'N',
    ),
  );
  const accepted = pending?.codigoTratamiento ? await isForTreatment(pending) : false;
  if (accepted === null) return { is: 'closed' };
  if (specialty.requiereOrden !== 'N' && !accepted) return { is: 'needs an order' };

  const insurer = convention.idCliente ? await request(insurerValidation(convention, specialty, idPaciente)) : null;
  return { is: 'allowed', treatment: accepted ? pending : null, asksPregnancy: !!insurer?.requiereControlEmbarazo };
};
