import { useFamilyGroupAction } from '../familyGroup';
import { AddFamiliar } from './AddFamiliar';

export default function AddFamiliarScreen() {
  return <AddFamiliar {...useFamilyGroupAction()} />;
}
