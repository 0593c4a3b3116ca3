import { useFamilyGroupAction, useFamilyGroupPresenter } from '../familyGroup';
import { FamilyGroup } from './FamilyGroup';

export default function FamilyGroupScreen() {
  return <FamilyGroup {...useFamilyGroupAction()} {...useFamilyGroupPresenter()} />;
}
