import { useFamilyGroupAction, useFamilyGroupPresenter } from '../familyGroup';
import { EditFamiliar } from './EditFamiliar';

export default function EditFamiliarScreen() {
  return <EditFamiliar {...useFamilyGroupAction()} {...useFamilyGroupPresenter()} />;
}
