import { get } from '@/core/endpoint';
import { DtoToPendingRatingsPayload } from './records';

/** The path is spelled as the server has it. */
export const getPendingRatings = get(
  'perfil/pedienteCalificaciones',
  'numeroIdentificacion secuenciaAtencion',
  DtoToPendingRatingsPayload,
  { channel: false },
);
