import { CancelledError, errorMessage } from '@/core/answer';
import { reduxState } from '@/store/access';
import { deleteAppointments } from '@/store/booking/actions';
import { initiatePaymentFlow, saveReservationCodes } from '@/store/payments/actions';
import { neverCharged } from '@/store/payments/charges';
import { request } from '@/store/request';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import { releaseReservation } from '../../data/calls';
import { goHome } from '../../handOver';

type Reservations = { reservationCode: number | null; reservationCodes: number[] };

const codesOf = ({ reservationCode, reservationCodes }: Reservations) =>
  reservationCode ? [reservationCode] : reservationCodes;

const anyCharged = (codes: number[]) => neverCharged(reduxState.getState(), codes).length < codes.length;

/** What the question before leaving says in place of "no se agendará", when the hours won't be given back. */
export const keptMessage = (reservations: Reservations) => {
  const codes = codesOf(reservations);
  if (!anyCharged(codes)) return undefined;
  return codes.length > 1
    ? 'Es posible que ya hayas pagado, así que no eliminaremos tus citas. Revísalas en tus próximas citas.'
    : 'Es posible que ya hayas pagado, así que no eliminaremos tu cita. Revísala en tus próximas citas.';
};

const release = async (reservations: Reservations) => {
  const { reservationCode } = reservations;
  const codes = codesOf(reservations);
  if (!codes.length || anyCharged(codes)) return;
  if (reservationCode) showSuccessMessage((await releaseReservation(reservationCode)) || 'Cita eliminada exitosamente');
  else await request(deleteAppointments(codes));
};

/** Gives back the hours that had to be paid at once, unless one may be paid, and goes home whether that worked or not. */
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
