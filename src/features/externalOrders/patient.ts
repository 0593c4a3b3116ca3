import { RequestError } from '@/core/answer';
import { Constant } from '@/core/settings';
import { capitalizeFirstWord, fullPatientName } from '@/core/texts';
import type { Familiar } from '@/features/family/data/records';
import type { OrderPatient } from './data/records';

export const patientName = ({ nombrePaciente, primerNombre, primerApellido, segundoApellido }: Familiar) =>
  capitalizeFirstWord(nombrePaciente || fullPatientName(primerNombre, primerApellido, segundoApellido));

/** The patient's number, without which a payment would be for nobody. */
export const payerOf = ({ numeroPaciente }: OrderPatient) => {
  if (numeroPaciente) return numeroPaciente;
  throw new RequestError(`No pudimos identificar al paciente de esta orden. Llámanos al ${Constant.contactCentre}.`);
};
