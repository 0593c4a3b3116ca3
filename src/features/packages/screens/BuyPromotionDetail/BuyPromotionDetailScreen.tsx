import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectBuyPromotionSelected } from '@/store/packages/selectors';
import type { PackageItem } from '../../data/records';
import { BuyPromotionDetail } from './BuyPromotionDetail';
import { useBuyPromotionDetailAction } from './useBuyPromotionDetailAction';

export default function BuyPromotionDetailScreen() {
  const packageItem = useSelector(selectBuyPromotionSelected);
  useParamsGuard(!!packageItem);
  return packageItem && <Offer packageItem={packageItem} />;
}

const Offer = ({ packageItem }: { packageItem: PackageItem }) => (
  <BuyPromotionDetail {...useBuyPromotionDetailAction(packageItem)} />
);
