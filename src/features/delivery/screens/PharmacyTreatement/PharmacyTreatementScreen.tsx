import { useNavigation } from '@react-navigation/native';
import { HomeRequest } from '../HomeRequest/HomeRequest';

export default function PharmacyTreatementScreen() {
  const navigation = useNavigation();
  const goBack = () => navigation.goBack();
  return (
    <HomeRequest
      title="Farmacia a domicilio"
      service="Farmacia"
      doneButton="Entendido"
      onAccepted={goBack}
      onRejected={goBack}
    />
  );
}
