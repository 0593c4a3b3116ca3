import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { choosePatient } from '@/features/family';
import { useScreenTracking } from '@/session/tracking';
import { useDispatch } from '@/store/hooks';
import { initiateBuyPromotions, initiateMyPromotions } from '@/store/packages/actions';
import { MenuCard } from '@/ui/cards/MenuCard';
import { Page } from '@/ui/frames/Page';

export default function PromotionsScreen() {
  useScreenTracking('Promociones');
  const navigation = useNavigation();
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(initiateMyPromotions());
    dispatch(initiateBuyPromotions());
  }, [dispatch]);

  const navigateToMyPurchasedPromotions = () => {
    choosePatient();
    dispatch(initiateMyPromotions());
    navigation.navigate('MyPurchasedPromotions');
  };
  const navigateToBuyPromotions = () => {
    dispatch(initiateBuyPromotions());
    navigation.navigate('BuyPromotions');
  };

  return (
    <Page title="Promociones" subtitle="¿Qué deseas ver?">
      <MenuCard drawing="MyPromotions" title="Mis promociones" onPress={navigateToMyPurchasedPromotions} />
      <MenuCard drawing="BuyPromotions" title="Comprar promociones" onPress={navigateToBuyPromotions} />
    </Page>
  );
}
