import { OdontoAppointmentSession } from './OdontoAppointmentSession';
import { useOdontoAppointmentSessionAction } from './useOdontoAppointmentSessionAction';

export default function OdontoAppointmentSessionScreen() {
  return <OdontoAppointmentSession {...useOdontoAppointmentSessionAction()} />;
}
