import { TreatmentPayment } from './TreatmentPayment';
import { useTreatmentPaymentAction } from './useTreatmentPaymentAction';

export default function TreatmentPaymentScreen() {
  return <TreatmentPayment {...useTreatmentPaymentAction()} />;
}
