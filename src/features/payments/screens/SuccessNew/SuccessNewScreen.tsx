import { useState } from 'react';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { SuccessNew } from './SuccessNew';

/** The appointment that was just booked or paid. */
export default function SuccessNewScreen() {
  const [{ successData, reservationCode }] = useState(useSelector(selectPayment));
  const stays = useParamsGuard(!!successData && !!reservationCode);
  return stays && !!reservationCode && <SuccessNew reservationCode={reservationCode} />;
}
