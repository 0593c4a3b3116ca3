import { Locations } from './Locations';
import { useLocationsAction } from './useLocationsAction';

export default function LocationsScreen() {
  return <Locations {...useLocationsAction()} />;
}
