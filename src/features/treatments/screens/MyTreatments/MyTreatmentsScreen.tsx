import { MyTreatments } from './MyTreatments';
import { useMyTreatmentsAction } from './useMyTreatmentsAction';

export default function MyTreatmentsScreen() {
  return <MyTreatments {...useMyTreatmentsAction()} />;
}
