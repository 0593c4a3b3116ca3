import { getUpcomingAppointments, UpcomingAppointmentsParams } from '@/store/appointments/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

const upcoming = async (idCita: string) => {
  const user = { codigoUsuario: '0900000001', tipoIdentificacion: 2, numeroPaciente: 1001 };
  const rest = { desde: '', hasta: '', plataforma: 'IOS', version: '', codigoRastreo: null };
  const all = await request(getUpcomingAppointments({ ...UpcomingAppointmentsParams, ...user, ...rest }));
  return { appointment: all!.find((one) => one.idCita === idCita)! };
};

export const contexts: Contexts = {
  AppointmentDocuments: () => ({ secuenciaAtencion: 501 }),
  AppointmentRating: () => ({ url: 'https://example.com/encuesta' }),
  ChangeAppointmentModality: () => upcoming('504'),
  OdontoAppointmentSession: () => upcoming('505'),
};
