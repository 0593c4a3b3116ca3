import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { ListExams } from './ListExams';
import { useListExamsAction } from './useListExamsAction';

function ListExamsScreen() {
  return <ListExams {...useListExamsAction()} />;
}
export default withOwnFilter(ListExamsScreen);
