import { AddFamiliar } from './AddFamiliar';
import { useAddFamiliarAction } from './useAddFamiliarAction';

export default function AddFamiliarScreen() {
  return <AddFamiliar {...useAddFamiliarAction()} />;
}
