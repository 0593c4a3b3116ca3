import { useNavigation } from '@react-navigation/native';
import { CancelledError, RequestError, somethingWrong, unlessDone } from '@/core/answer';
import { postVerifyCard } from '@/store/payments/actions';
import { request } from '@/store/request';
import { showSuccessMessage } from '@/ui/dialogs/flash';
import type { NuveiCard, VerifyCardBody } from '../../data/records';
import { loadSavedCards, openSavedCards, useGatewayContext } from '../../gateway';
import { OneTimeCodeForm } from '../../parts/OneTimeCodeForm';
import { usePaymentTask } from '../../usePaymentTask';

// The list may hold the card from the moment it was entered, so only its status proves anything.
const isVerified = async (card: NuveiCard | null) =>
  (await loadSavedCards()).some(
    (one) => one.tokenNuvei === card?.token && ['valid', 'review'].includes(one.statusNuvei ?? ''),
  );

const send = async (body: VerifyCardBody) => {
  const { data, message } = await request(postVerifyCard(body));
  if (!data?.estado) throw new RequestError(somethingWrong);
  return { data, message };
};

const verify = async (body: VerifyCardBody) => {
  const answer = await send(body).catch(unlessDone(() => isVerified(body.datosTarjetaSuscrita)));
  if (answer) return answer;
  // The answer with the card's token is gone, but the list has it too.
  showSuccessMessage('Esta tarjeta ya está agregada');
  await openSavedCards();
  throw new CancelledError();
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
