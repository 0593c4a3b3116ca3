import { CheckYourDataList } from './CheckYourDataList';
import { useCheckYourDataListAction } from './useCheckYourDataListAction';

export default function CheckYourDataListScreen() {
  return <CheckYourDataList {...useCheckYourDataListAction()} />;
}
