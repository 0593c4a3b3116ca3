import { ListExams } from './ListExams';
import { useListExamsAction } from './useListExamsAction';

export default function ListExamsScreen() {
  return <ListExams {...useListExamsAction()} />;
}
