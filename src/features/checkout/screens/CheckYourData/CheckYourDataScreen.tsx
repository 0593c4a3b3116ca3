import { type RouteProp, useRoute } from '@react-navigation/native';
import type { Routes } from '@/session/routes';
import { useParamsGuard } from '@/session/useParamsGuard';
import type { CheckoutParams } from '@/store/booking/source';
import { CheckYourData } from './CheckYourData';
import { useCheckYourDataAction } from './useCheckYourDataAction';

export default function CheckYourDataScreen() {
  const { params } = useRoute<RouteProp<Routes, 'CheckYourData'>>();
  return useParamsGuard(!!params) && <Checkout key={JSON.stringify(params)} params={params} />;
}

const Checkout = ({ params }: { params: CheckoutParams }) => <CheckYourData {...useCheckYourDataAction(params)} />;
