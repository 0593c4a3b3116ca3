import { Constant } from '@/core/settings';

export const perhapsReserved =
  'No sabemos si tu cita quedó reservada. Antes de volver a intentarlo, revisa tus próximas citas.';

export const othersStay = 'Las citas que ya tenías se quedan en su nueva fecha.';

export const unknownPatient = `No pudimos identificar al paciente de esta cita. Para agendarla llama al ${Constant.contactCentre}.`;
