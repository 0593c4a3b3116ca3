import { startAgainAt } from '@/session/navigation';
import { useScreenTracking } from '@/session/tracking';
import { leaveWithoutLocation } from '@/session/useLocationPermission';
import { HomeRequest } from '../HomeRequest/HomeRequest';

export default function DeliveryScreen() {
  useScreenTracking('Servicios a domicilio');
  return (
    <HomeRequest
      title="Servicios a domicilio"
      location={{ onRefused: leaveWithoutLocation, onUnavailable: () => startAgainAt('RiVuzur') }}
    />
  );
}
