import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { Routes } from '@/session/routes';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { getPromotionOfReference } from '../../data/calls';
import { Pending } from '../../parts/Pending';
import { loadPromotion, Promotion } from '../../parts/Promotion';

export default function NotificationPromotionScreen() {
  const navigation = useNavigation();
  const { idReferencial } = useRoute<RouteProp<Routes, 'NotificationPromotion'>>().params;
  const query = useQuery([idReferencial], () => loadPromotion(getPromotionOfReference, idReferencial));
  useScreenTracking('MessageInApp');
  const leave = () => navigation.goBack();
  return query.data ? (
    <Promotion promotion={query.data} delay={1600} onLeave={leave} />
  ) : (
    <Pending query={query} onLeave={leave} />
  );
}
