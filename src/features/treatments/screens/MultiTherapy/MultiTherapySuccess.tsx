import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { Page } from '@/ui/frames/Page';

/** No screen leads here: several therapies end on "Success". */
export default function MultiTherapySuccess() {
  useParamsGuard(!!useSelector((state) => state.payment.successData));
  return <Page />;
}
