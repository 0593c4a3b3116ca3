import { reduxState } from '@/store/access';
import { SchedulingHourReserved } from '@/store/booking/actions';
import { reservationMoved } from '@/store/payments/charges';
import type { Code } from './data/records';

/** Keeps in mind what the servers have just reserved, and which reservation gave way to it. */
export const noteReserved = (codigoReserva: number, replaced: Code | undefined) => {
  reduxState.dispatch(reservationMoved(replaced, codigoReserva));
  reduxState.dispatch(SchedulingHourReserved({ codigoReserva, replaced: Number(replaced) || null }));
};
