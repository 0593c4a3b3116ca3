import { DoctorsAviable } from './DoctorsAviable';
import { useDoctorsAviableAction } from './useDoctorsAviableAction';

export default function DoctorAviableScreen() {
  return <DoctorsAviable {...useDoctorsAviableAction()} />;
}
