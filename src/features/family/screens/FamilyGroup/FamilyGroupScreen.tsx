import { FamilyGroup } from './FamilyGroup';
import { useFamilyGroupAction } from './useFamilyGroupAction';

export default function FamilyGroupScreen() {
  return <FamilyGroup {...useFamilyGroupAction()} />;
}
