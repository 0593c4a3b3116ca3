import { EditFamiliar } from './EditFamiliar';
import { useEditFamiliarAction } from './useEditFamiliarAction';

export default function EditFamiliarScreen() {
  return <EditFamiliar {...useEditFamiliarAction()} />;
}
