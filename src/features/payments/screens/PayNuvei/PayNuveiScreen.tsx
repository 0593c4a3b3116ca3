import { useGatewayContext } from '../../gateway';
import { useGatewayAllowed } from '../../useGatewayAllowed';
import { PayNuvei } from './PayNuvei';

/** Pays with a new card on Nuvei's own form. */
export default function PayNuveiScreen() {
  const payment = useGatewayContext();
  const allowed = useGatewayAllowed(payment?.dataPay.permiteNuvei !== 'N');
  return allowed && payment && <PayNuvei payment={payment} />;
}
