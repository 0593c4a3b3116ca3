import { useScreenTracking } from '@/session/tracking';
import { Doctor } from './Doctor';
import { useChooseDoctorAction } from './useChooseDoctorAction';

export default function ChooseDoctorScreen() {
  useScreenTracking('Escoge fecha y doctor');
  return <Doctor {...useChooseDoctorAction()} />;
}
