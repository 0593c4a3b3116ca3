import { MyTreatmentContent } from './MyTreatmentContent';
import { useMyTreatmentContentAction } from './useMyTreatmentContentAction';

export default function MyTreatmentContentScreen() {
  return <MyTreatmentContent {...useMyTreatmentContentAction()} />;
}
