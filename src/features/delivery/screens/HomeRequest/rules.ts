import { capitalizeFirstLetter } from '@/core/texts';
import type { Familiar } from '@/features/family/data/records';
import type { Point } from '@/platform/position';
import { failed, type Problem } from '@/ui/inputs/checks';
import type { DeliveryCity, PostParamsDeliveryLaboratory, PostParamsDeliveryPharmacy } from '../../data/records';

export type Service = 'Laboratorio' | 'Farmacia';
export type Values = {
  service: Service;
  patient?: Familiar;
  city?: DeliveryCity | null;
  phone: string;
  address: string;
};

const incomplete = 'faltan datos por completar';
const isPhone = (phone: string) => /^\d{10}$/.test(phone);

/** For the forms of one service: the first thing that is wrong. */
export const firstProblem = ({ patient, city, phone, address }: Values): Problem<keyof Values>[] => {
  const empty = failed<keyof Values>([
    ['patient', !patient && incomplete],
    ['city', city == null && incomplete],
    ['phone', !phone.trim() && incomplete],
    ['address', !address.trim() && incomplete],
  ]);
  if (empty.length) return empty;
  if (phone.length > 10) return [['phone', 'Campo teléfono excede el número de dígitos permitido']];
  return isPhone(phone) ? [] : [['phone', 'Campo teléfono debe tener mínimo 10 dígitos']];
};

/** For the form of both services: everything that the patient has to mend. */
export const allProblems = ({ service, patient, city, phone, address }: Values) =>
  failed<keyof Values>([
    ['patient', !patient && 'Campo paciente es requerido'],
    ['city', service === 'Laboratorio' && city == null && 'Campo ciudad es requerido'],
    ['phone', !phone.trim() && 'Campo teléfono es requerido'],
    ['phone', !!phone.trim() && !isPhone(phone) && 'Campo teléfono debe tener como mínimo 10 dígitos'],
    ['address', !address.trim() && 'Campo dirección es requerido'],
  ]);

export const pharmacyRequest = (patient: Familiar, { phone, address }: Values): PostParamsDeliveryPharmacy => ({
  tipoIdentificacionPaciente: patient.tipoIdentificacion,
  identificacionPaciente: patient.numeroIdentificacion,
  nombrePaciente: capitalizeFirstLetter(`${patient.primerNombre} ${patient.primerApellido}`),
  direccion: address,
  mail: patient.correo ?? '',
  telefono: phone,
  origenInvocacion: 'APP',
});

export const laboratoryRequest = (
  patient: Familiar,
  values: Values,
  position: Point,
): PostParamsDeliveryLaboratory => ({
  ...pharmacyRequest(patient, values),
  mail: '',
  referencia: 'A',
  codigoCiudad: values.city?.secuencialCiudad ?? null,
  latitud: position.latitude,
  longitud: position.longitude,
  esDomicilio: true,
});
