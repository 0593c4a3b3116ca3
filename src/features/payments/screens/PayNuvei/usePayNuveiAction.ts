import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { saveLogApp } from '@/core/requests';
import { selectSignInState } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { initiateOTPFlow, saveCard } from '@/store/payments/actions';
import { chargeNuvei } from '../../charge';
import { registrePayBillingNuvei } from '../../data/calls';
import type { LinkMode, NuveiCard } from '../../data/records';
import { followNuveiPayment, type GatewayContext, openSavedCards, userAsPayer } from '../../gateway';
import { goHome } from '../../handOver';
import { requestPaymentLink } from '../../requestPaymentLink';
import { usePaymentTask } from '../../usePaymentTask';
import { addCardScript } from './addCardPage';
import { addCardEvent, cardOf, isAlreadyAdded } from './messages';

const unexpected = 'Ha ocurrido un error inesperado';

export function usePayNuveiAction(payment: GatewayContext) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const user = useSelector(selectSignInState);
  const task = usePaymentTask({ leavesOnServerError: true });
  const lastCharged = useRef('');
  const email = user.mail || payment.paramsBilling.emailFactura;

  const savePayNuvei = async (card: NuveiCard) => {
    const { codigoPreTransaccion } = payment;
    const body = { ...userAsPayer(payment), datosTarjetaSuscrita: card };
    const answer = await chargeNuvei(codigoPreTransaccion, () => registrePayBillingNuvei(codigoPreTransaccion, body));
    if (!followNuveiPayment(payment, 'nuveiForm', answer)) task.refuse(answer.data.mensajeNuvei);
  };

  const getListTarjet = () => task.run(openSavedCards);
  const saveLogAppPay = (text: string) => saveLogApp(addCardEvent(user, email, text));

  const onError = (text: string) =>
    task.notify(
      isAlreadyAdded(text)
        ? {
            icon: 'info',
            title: 'Información',
            message: 'Esta tarjeta ya está agregada',
            button: 'Ver tarjeta agregada',
            onPress: getListTarjet,
            cancel: 'Ingresar nueva tarjeta',
          }
        : { message: text || unexpected, onPress: goHome },
    );

  const onMessage = (text: string) => {
    // Every card that is added has a token of its own, so the same text twice is one answer delivered twice.
    if (text && text === lastCharged.current) return;
    if (!navigation.isFocused() || task.busy || task.waiting) return;
    saveLogAppPay(text);

    const card = cardOf(text);
    if (!card) return onError(text);
    switch (card.status) {
      case 'valid':
      case 'review':
        lastCharged.current = text;
        return task.run(() => savePayNuvei(card));
      case 'pending':
        dispatch(initiateOTPFlow());
        dispatch(saveCard(card));
        return navigation.navigate('OTPNuvei');
      case 'rejected':
        return task.refuse('Tarjeta rechazada');
      default:
        return task.notify({ message: unexpected, onPress: goHome });
    }
  };

  return {
    status: task.status,
    script: addCardScript({ ...payment.dataTransaction, user: user.numeroIdentificacion ?? '', email }),
    onMessage,
    shareCite: (mode: LinkMode) => task.run(() => requestPaymentLink(payment, mode)),
  };
}
