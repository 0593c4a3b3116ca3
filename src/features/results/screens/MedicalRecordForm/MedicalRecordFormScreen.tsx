import { MedicalRecordForm } from './MedicalRecordForm';
import { useMedicalRecordFormAction } from './useMedicalRecordFormAction';

export default function MedicalRecordFormScreen() {
  return <MedicalRecordForm {...useMedicalRecordFormAction()} />;
}
