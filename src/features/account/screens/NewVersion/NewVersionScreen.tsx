import { NuevaVersion } from './NuevaVersion';
import { useNewVersionAction } from './useNewVersionAction';

export default function NewVersionScreen() {
  return <NuevaVersion {...useNewVersionAction()} />;
}
