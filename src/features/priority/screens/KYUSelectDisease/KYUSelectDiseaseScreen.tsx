import { KYUSelectDisease } from './KYUSelectDisease';
import { useKYUSelectDiseaseAction } from './useKYUSelectDiseaseAction';

export default function KYUSelectDiseaseScreen() {
  return <KYUSelectDisease {...useKYUSelectDiseaseAction()} />;
}
