import { reduxState } from '@/store/access';
import { chargedFor, subjectOf, subjectsPaid } from '@/store/payments/charges';
import type { UpcomingAppointment } from '../data/records';
import { isHomeVisit } from './cardContent';

export const subjectsOfAppointment = (one: UpcomingAppointment) =>
  isHomeVisit(one)
    ? subjectOf.request(one.codigoSolicitud)
    : [...subjectOf.reservation(one.idCita), ...subjectOf.line(one.numeroOrden, one.lineaDetalleOrden)];

export const isPerhapsPaid = (appointment: UpcomingAppointment) =>
  chargedFor(reduxState.getState(), subjectsOfAppointment(appointment)) === 'unconfirmed';

/** A list that calls an appointment paid settles its unconfirmed charge. One that calls it unpaid may just be early. */
export const notePaid = (appointments: UpcomingAppointment[] | null) => {
  const paid = appointments?.filter((one) => one.estaPagada === 'S' && isPerhapsPaid(one));
  if (paid?.length) reduxState.dispatch(subjectsPaid(paid.flatMap(subjectsOfAppointment)));
  return appointments ?? [];
};
