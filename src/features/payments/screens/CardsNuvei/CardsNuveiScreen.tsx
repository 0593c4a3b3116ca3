import { useGatewayContext } from '../../gateway';
import { CardsNuvei } from './CardsNuvei';

/** Pays with a saved card of either gateway, or deletes one. */
export default function CardsNuveiScreen() {
  const payment = useGatewayContext(({ tarjet }) => !!tarjet?.length);
  return payment && <CardsNuvei payment={payment} />;
}
