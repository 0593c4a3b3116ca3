import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { MyTreatments } from './MyTreatments';
import { useMyTreatmentsAction } from './useMyTreatmentsAction';

function MyTreatmentsScreen() {
  return <MyTreatments {...useMyTreatmentsAction()} />;
}
export default withOwnFilter(MyTreatmentsScreen);
