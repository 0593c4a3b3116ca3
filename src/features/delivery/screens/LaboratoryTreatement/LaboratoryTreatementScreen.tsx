import { useNavigation } from '@react-navigation/native';
import { startAgainAt } from '@/session/navigation';
import { openLocationSettings } from '@/session/useLocationPermission';
import { LaboratoryTreatment, LaboratoryTreatmentCities } from '@/store/delivery/laboratoryTreatment';
import { HomeRequest } from '../HomeRequest/HomeRequest';

export default function LaboratoryTreatementScreen() {
  const navigation = useNavigation();
  return (
    <HomeRequest
      title="Laboratorio a domicilio"
      service="Laboratorio"
      location={{
        onRefused: (refusal) => {
          navigation.goBack();
          if (refusal === 'blocked') openLocationSettings();
        },
      }}
      actions={{ cities: LaboratoryTreatmentCities, laboratory: LaboratoryTreatment }}
      onAccepted={() => startAgainAt('RiVuzur')}
    />
  );
}
