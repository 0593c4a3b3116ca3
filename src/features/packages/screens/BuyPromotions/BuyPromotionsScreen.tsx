import { BuyPromotions } from './BuyPromotions';
import { useBuyPromotionsAction } from './useBuyPromotionsAction';

export default function BuyPromotionsScreen() {
  return <BuyPromotions {...useBuyPromotionsAction()} />;
}
