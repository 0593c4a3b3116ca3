import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { MyPurchasedPromotions } from './MyPurchasedPromotions';
import { useMyPurchasedPromotionsAction } from './useMyPurchasedPromotionsAction';

function MyPurchasedPromotionsScreen() {
  return <MyPurchasedPromotions {...useMyPurchasedPromotionsAction()} />;
}
export default withOwnFilter(MyPurchasedPromotionsScreen);
