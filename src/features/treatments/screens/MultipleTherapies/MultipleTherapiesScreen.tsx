import { MultipleTherapies } from './MultipleTherapies';
import { useMultipleTherapiesAction } from './useMultipleTherapiesAction';

export default function MultipleTherapiesScreen() {
  return <MultipleTherapies {...useMultipleTherapiesAction()} />;
}
