import { CancelledError, errorMessage } from '@/core/answer';
import { reduxState } from '@/store/access';
import { deleteAppointments } from '@/store/booking/actions';
import { initiatePaymentFlow, saveReservationCodes } from '@/store/payments/actions';
import { request } from '@/store/request';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import { ensureUnpaid } from '../../charge';
import { releaseReservation } from '../../data/calls';
import { goHome } from '../../handOver';

type Reservations = { codigoPreTransaccion: number; reservationCode: number | null; reservationCodes: number[] };

const release = async ({ codigoPreTransaccion, reservationCode, reservationCodes }: Reservations) => {
  // A charge whose outcome is unknown may have paid them.
  await ensureUnpaid(codigoPreTransaccion);
  if (reservationCode) showSuccessMessage((await releaseReservation(reservationCode)) || 'Cita eliminada exitosamente');
  else if (reservationCodes.length) await request(deleteAppointments(reservationCodes));
};

/** Gives back the hours of a checkout that had to be paid at once, and goes home whether that worked or not. */
export const releaseAndLeave = async (reservations: Reservations) => {
  try {
    await release(reservations);
  } catch (error) {
    if (error instanceof CancelledError) throw error;
    showDangerMsg(errorMessage(error));
  }
  reduxState.dispatch(initiatePaymentFlow());
  reduxState.dispatch(saveReservationCodes([]));
  goHome();
};
