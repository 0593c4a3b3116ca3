import { useNavigation } from '@react-navigation/native';
import { RequestError, somethingWrong } from '@/core/answer';
import { postVerifyCard } from '@/store/payments/actions';
import { request } from '@/store/request';
import type { VerifyCardBody } from '../../data/records';
import { useGatewayContext } from '../../gateway';
import { OneTimeCodeForm } from '../../parts/OneTimeCodeForm';
import { usePaymentTask } from '../../usePaymentTask';

const verify = async (body: VerifyCardBody) => {
  const { data, message } = await request(postVerifyCard(body));
  if (!data?.estado) throw new RequestError(somethingWrong);
  return { data, message };
};

/** Proves that a new card is the user's. Nothing is charged yet. */
export default function OTPNuveiScreen() {
  const navigation = useNavigation();
  const payment = useGatewayContext(({ card }) => !!card);
  const task = usePaymentTask();
  if (!payment) return null;
  return (
    <OneTimeCodeForm
      title="Autenticación y registro de tarjeta"
      picture="CodigoSeguridad"
      purpose="Para autenticar tu tarjeta"
      button="Autenticar"
      task={task}
      codeTransaction={payment.codeTransaction}
      card={payment.card}
      verify={verify}
      onApproved={() => navigation.navigate('SuccessCardVerification')}
      onNoMoreAttempts={() => navigation.goBack()}
    />
  );
}
