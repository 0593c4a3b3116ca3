import { useGatewayContext } from '../../gateway';
import { useGatewayAllowed } from '../../useGatewayAllowed';
import { PayNew } from './PayNew';

/** Pays with a card that Kushki turns into a token, or leads to PlaceToPay. */
export default function PayNewScreen() {
  const payment = useGatewayContext();
  const allowed = useGatewayAllowed(
    payment?.dataPay.permiteKushki !== 'N' || payment.dataPay.permitePlaceToPay !== 'N',
  );
  return allowed && payment && <PayNew payment={payment} />;
}
