import { DetailsLaboratoryTreatement } from './DetailsLaboratoryTreatement';
import { useDetailsLaboratoryTreatementAction } from './useDetailsLaboratoryTreatementAction';

export default function DetailsLaboratoryTreatementScreen() {
  const props = useDetailsLaboratoryTreatementAction();
  return props && <DetailsLaboratoryTreatement {...props} />;
}
