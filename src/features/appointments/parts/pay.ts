import { capitalizeFirstWord } from '@/core/texts';
import { createPreTransaction, openPayment } from '@/features/payments';
import type { PreTransactionBody } from '@/features/payments/data/records';
import type { UpcomingAppointment } from '../data/records';
import { isHomeVisit } from './cardContent';
import { subjectsOfAppointment } from './charges';

const numberOrNull = (code: string | null) => (code ? Number(code) : null);

export const preTransactionOf = (appointment: UpcomingAppointment): PreTransactionBody => {
  const idPaciente = Number(appointment.numeroPaciente);
  const agreement = {
    codigoConvenio: Number(appointment.codigoConvenio) || null,
    secuenciaAfiliado: numberOrNull(appointment.secuenciaAfiliado),
  };
  return isHomeVisit(appointment)
    ? {
        idPaciente,
        tipoServicio: 'DOMICILIO',
        ...agreement,
        codigoSolicitud: numberOrNull(appointment.codigoSolicitud),
        tipoSolicitud: 'LAB',
        codigoPreTransaccion: appointment.codigoPreTransaccion,
      }
    : { idPaciente, tipoServicio: 'CITA', ...agreement, listaCitas: [{ codigoReserva: Number(appointment.idCita) }] };
};

const pay = async (appointment: UpcomingAppointment, body: PreTransactionBody, direct: boolean) => {
  const { codigoPreTransaccion } = await createPreTransaction(body, { direct });

  const { numeroIdentificacion, tipoIdentificacion, numeroPaciente, idTeleconsulta, esTeleconsulta } = appointment;
  const name = capitalizeFirstWord(appointment.nombrePaciente);
  const visit = isHomeVisit(appointment);
  openPayment({
    codigoPreTransaccion,
    typeReserve: visit ? 'L' : 'C',
    patient: { numeroIdentificacion, tipoIdentificacion, numeroPaciente, nombre: name, nombrePaciente: name },
    reservationCode: numberOrNull(appointment.idCita),
    subjects: subjectsOfAppointment(appointment),
    isOnline: idTeleconsulta ? 'S' : esTeleconsulta,
    isExternalOrder: appointment.esOrdenExterna === 'S',
  });
};

export const payAppointment = (appointment: UpcomingAppointment) =>
  pay(appointment, preTransactionOf(appointment), false);

/** The servers price a session by its plan, and want no agreement named. */
export const payDentalSession = (session: UpcomingAppointment) =>
  pay(
    session,
    {
      codigoConvenio: '',
      idPaciente: session.numeroPaciente,
      listaCitas: [{ codigoReserva: session.idCita }],
      secuenciaAfiliado: 0,
      tipoServicio: 'CITA',
    },
    true,
  );
