import { MyPurchasedPromotions } from './MyPurchasedPromotions';
import { useMyPurchasedPromotionsAction } from './useMyPurchasedPromotionsAction';

export default function MyPurchasedPromotionsScreen() {
  return <MyPurchasedPromotions {...useMyPurchasedPromotionsAction()} />;
}
