import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { startBookingFrom } from '@/features/booking';
import { loadPendingRating } from '@/features/doctors';
import { useFilteredPatient } from '@/features/family';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { getAppointmentsHistory } from '@/store/appointments/actions';
import { useDispatch } from '@/store/hooks';
import { initiateImagesProcedures } from '@/store/orders/lists';
import { request } from '@/store/request';
import type { AppointmentHistory } from '../../data/records';
import { deviceParams } from '../../parts/queries';

export function useHistoryAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const task = useTask();
  const [thanking, setThanking] = useState(false);
  const { tipoIdentificacion, numeroIdentificacion, desde, hasta } = useFilteredPatient();
  const subject = { tipoIdentificacion, numeroIdentificacion, fechaInicio: desde, fechaFin: hasta };
  const load = async () => (await request(getAppointmentsHistory({ ...subject, ...deviceParams() }))) ?? [];

  const rate = ({ secuenciaAtencion, urlEncuesta }: AppointmentHistory) => {
    if (secuenciaAtencion === null) return navigation.navigate('AppointmentRating', { url: urlEncuesta });
    task.run(async () => {
      if (await loadPendingRating({ numeroIdentificacion, secuenciaAtencion }))
        navigation.navigate('DoctorRatingScreen');
      else setThanking(true);
    });
  };
  const bookAgain = (appointment: AppointmentHistory) => {
    // Imaging is booked from the order of a doctor.
    if (appointment.esImagen === 'S') {
      dispatch(initiateImagesProcedures());
      return navigation.navigate('ImagesProcedures');
    }
    // A record that names nobody is of the patient whose history was asked for.
    const named = appointment.numeroIdentificacion || Number(appointment.numeroPaciente);
    const past = named ? appointment : { ...appointment, numeroIdentificacion, tipoIdentificacion };
    task.run(async () => {
      await startBookingFrom({ kind: 'repeat', appointment: past }, { flow: 'agenda/historial' });
      navigation.navigate('AppointmentData');
    });
  };

  return {
    query: useQuery([subject], load),
    task,
    thanking,
    closeThanks: () => setThanking(false),
    viewDocuments: (secuenciaAtencion: number) => navigation.navigate('AppointmentDocuments', { secuenciaAtencion }),
    rate,
    bookAgain,
  };
}
export type HistoryActions = ReturnType<typeof useHistoryAction>;
