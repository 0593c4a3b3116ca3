import { capitalizeFirstWord, cutText } from '@/core/texts';
import type { UpcomingAppointment } from '../data/records';

export const cardTitle = (specialty: string | null) => capitalizeFirstWord(cutText(specialty ?? ''));

/** The hour keeps its 24-hour form: "14:30 PM". */
export const startHour = (hour: string | null) =>
  hour ? `${hour} ${Number.parseInt(hour, 10) >= 12 ? 'PM' : 'AM'}` : '';

export const isHomeVisit = ({ codigoSolicitud }: UpcomingAppointment) => codigoSolicitud !== null;

export const keyOfAppointment = ({ idCita, codigoSolicitud }: UpcomingAppointment, index: number) =>
  idCita ?? (codigoSolicitud ? `visit-${codigoSolicitud}` : `row-${index}`);

export type CardAction = 'options' | 'join' | 'preparation' | 'pay';
export type CardButtonSpec = { action: CardAction; kind: 'primary' | 'secondary' | 'link' };

/** Whether "Más opciones" is the card's main button, a plain one beside another, or absent. */
const optionsKind = ({ estaPagada, idTeleconsulta, mensajeEstado, permiteCambiar, esPricing }: UpcomingAppointment) => {
  const paid = estaPagada === 'S';
  const besideJoin = idTeleconsulta ? 'link' : 'primary';
  if (permiteCambiar === 'N') return paid && esPricing === 'S' ? besideJoin : null;
  if (permiteCambiar !== 'S') return null;
  if (mensajeEstado === 'Cita Pagada') return paid ? besideJoin : 'link';
  if (mensajeEstado === 'No Atendido' || mensajeEstado === 'Pago Pendiente') return paid ? 'primary' : 'link';
  return null;
};

/** What the card of an upcoming appointment offers. A flag that is neither "S" nor "N" counts as neither. */
export const cardControls = (appointment: UpcomingAppointment) => {
  const { estaPagada, esOrdenExterna, idTeleconsulta, permiteCambiar, esPricing } = appointment;
  const [paid, unpaid] = [estaPagada === 'S', estaPagada === 'N'];
  const external = esOrdenExterna === 'S';
  const plainVisit = isHomeVisit(appointment) && !external;
  const options = !plainVisit && optionsKind(appointment);

  const buttons: CardButtonSpec[] = [];
  if (options) buttons.push({ action: 'options', kind: options });
  if (!plainVisit && paid && idTeleconsulta) buttons.push({ action: 'join', kind: 'primary' });
  if (plainVisit || external) buttons.push({ action: 'preparation', kind: external && paid ? 'primary' : 'secondary' });
  if (unpaid) buttons.push({ action: 'pay', kind: 'primary' });
  return {
    buttons,
    canDelete: unpaid && !plainVisit && !external && !!Number(appointment.idCita),
    priceNotice:
      !plainVisit && paid && permiteCambiar === 'N' && esPricing === 'S' ? appointment.mensajeInformacion : null,
  };
};
