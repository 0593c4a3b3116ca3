import { useNavigation } from '@react-navigation/native';
import { useDispatch } from '@/store/hooks';
import { initiateBuyPromotionDetail } from '@/store/packages/actions';
import type { PackageItem } from './data/records';

/** Opens a package on sale. A suggested one is bought for the patient it was suggested for. */
export function useOpenOffer() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return (packageItem: PackageItem, isSuggested: boolean) => {
    dispatch(initiateBuyPromotionDetail(packageItem, isSuggested));
    navigation.navigate('BuyPromotionDetail');
  };
}
