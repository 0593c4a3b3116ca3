import { MyExternalOrders } from './MyExternalOrders';
import { useMyExternalOrdersAction } from './useMyExternalOrdersAction';

export default function MyExternalOrdersScreen() {
  return <MyExternalOrders {...useMyExternalOrdersAction()} />;
}
