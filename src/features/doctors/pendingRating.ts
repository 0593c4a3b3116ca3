import { dataOf } from '@/core/answer';
import { reduxState } from '@/store/access';
import { SetDoctorToRating } from '@/store/doctors/actions';
import { getPendingRatings } from './data/calls';

/**
 * Whether the doctor of a past appointment is still to be rated. If so, "DoctorRatingScreen" is ready to be opened.
 * A failed request is thrown.
 */
export const loadPendingRating = async (appointment: {
  numeroIdentificacion: string;
  secuenciaAtencion: number | string;
}) => {
  const pending = dataOf(await getPendingRatings(appointment))?.[0];
  if (pending) reduxState.dispatch(SetDoctorToRating(pending));
  return !!pending;
};
