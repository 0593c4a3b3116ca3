import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { Routes } from '@/session/routes';
import { postVerifyCard } from '@/store/payments/actions';
import { request } from '@/store/request';
import { chargeNuvei } from '../../charge';
import { finishPayment, openSavedCards, useGatewayContext } from '../../gateway';
import { OneTimeCodeForm } from '../../parts/OneTimeCodeForm';
import { usePaymentTask } from '../../usePaymentTask';

/** Completes a payment that the bank holds until its code is typed. */
export default function OTPPaymentNuveiScreen() {
  const navigation = useNavigation();
  const isCardPayment = useRoute<RouteProp<Routes, 'OTPPaymentNuvei'>>().params?.isCardPayment;
  const payment = useGatewayContext(({ card }) => !!card);
  const task = usePaymentTask({ leavesOnServerError: true });
  if (!payment) return null;
  return (
    <OneTimeCodeForm
      title="Confirmar pago"
      picture="CircleCard"
      purpose="Para continuar con la transacción"
      button="Confirmar pago"
      task={task}
      codeTransaction={payment.codeTransaction}
      card={null}
      verify={(body) => chargeNuvei(payment.codigoPreTransaccion, () => request(postVerifyCard(body)))}
      onApproved={(message) => finishPayment(payment, 'code', message)}
      onNoMoreAttempts={() => (isCardPayment ? navigation.navigate('CardsNuvei') : task.run(openSavedCards))}
    />
  );
}
