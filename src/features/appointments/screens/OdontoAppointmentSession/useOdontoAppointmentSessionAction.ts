import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { RequestError, somethingWrong } from '@/core/answer';
import { Constant } from '@/core/settings';
import { chooseWithoutForm, startBookingFrom } from '@/features/booking';
import { useLeaveAfterReserving } from '@/session/reservations';
import type { Routes } from '@/session/routes';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { getConsultSessionDetails } from '@/store/appointments/actions';
import { request } from '@/store/request';
import { payDentalSession } from '../../parts/pay';

const numberOrNull = (code: string | null) => (code === null ? null : Number(code));

export function useOdontoAppointmentSessionAction() {
  const navigation = useNavigation();
  const { appointment } = useRoute<RouteProp<Routes, 'OdontoAppointmentSession'>>().params;
  const task = useTask();
  useLeaveAfterReserving();
  const session = {
    idPaciente: numberOrNull(appointment.numeroPaciente),
    secuenciaPlanTto: appointment.secuenciaPlanTto,
    numeroSesion: appointment.numeroSesion,
    codigoReserva: numberOrNull(appointment.idCita),
  };
  const query = useQuery([session], async () => {
    const details = await request(getConsultSessionDetails(session));
    if (!details) throw new RequestError(somethingWrong);
    return details;
  });

  const pay = () => {
    if (appointment.permitePagoReserva === 'S') task.run(() => payDentalSession(appointment));
    else task.fail(appointment.mensajePagoReserva || Constant.noPermissionPay);
  };
  const changeDate = async () => {
    const { codigoConvenio, secuenciaAfiliado, aplicaVerificacionConvenio, idCliente } = appointment;
    const convention = { codigoConvenio, secuenciaAfiliado, aplicaVerificacionConvenio, idCliente };
    const online = appointment.esTeleconsulta === 'S';
    await startBookingFrom({ kind: 'reschedule', appointment });
    chooseWithoutForm({
      specialty: {
        codigoEspecialidad: numberOrNull(appointment.idEspecialidad),
        nombreEspecialidad: appointment.especialidad,
        codigoServicio: numberOrNull(appointment.codigoServicio),
        codigoPrestacion: numberOrNull(appointment.codigoPrestacion),
        codigoTipoAtencion: appointment.codigoTipoAtencion,
        esOdonto: appointment.esSesionOdonto,
      },
      online,
      convention,
    });
    // Whoever chooses a centre books in person.
    navigation.navigate(online ? 'ChooseDoctor' : 'Reserve');
  };

  const button =
    appointment.estaPagada === 'N'
      ? { text: 'Pagar', press: pay }
      : { text: 'Cambiar fecha', press: () => task.run(changeDate) };
  return { query, task, button };
}
export type OdontoAppointmentSessionProps = ReturnType<typeof useOdontoAppointmentSessionAction>;
