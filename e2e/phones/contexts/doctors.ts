import { loadPendingRating } from '@/features/doctors';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  DoctorRatingScreen: async () =>
    void (await loadPendingRating({ numeroIdentificacion: '0900000001', secuenciaAtencion: 501 })),
};
