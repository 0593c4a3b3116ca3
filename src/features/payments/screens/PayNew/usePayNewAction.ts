import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { dataOf, RequestError, somethingWrong } from '@/core/answer';
import { selectSignInState } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { saveLink } from '@/store/payments/actions';
import { useChecks } from '@/ui/inputs/checks';
import { charge, ensureMayPay } from '../../charge';
import { createTransactionBilling, registrePayBilling } from '../../data/calls';
import { getTokenCard } from '../../data/kushki';
import type { LinkMode } from '../../data/records';
import { finishPayment, type GatewayContext, userAsPayer } from '../../gateway';
import { goHome } from '../../handOver';
import { requestPaymentLink } from '../../requestPaymentLink';
import { usePaymentTask } from '../../usePaymentTask';
import { type CardForm, emptyCard, kushkiCard, problemsOf } from './cardForm';

export function usePayNewAction(payment: GatewayContext) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const mail = useSelector(selectSignInState).mail ?? '';
  const task = usePaymentTask();
  const [form, setForm] = useState(emptyCard);
  const { codigoPreTransaccion, price, dataPay } = payment;

  const pay = async () => {
    const card = kushkiCard(form);
    const { token, code, message, status } = await getTokenCard({
      card,
      totalAmount: Number.parseFloat(price),
      currency: 'USD',
    });
    if (code || message || !token) {
      if (!code && !message) setForm(emptyCard);
      const tell = () => task.notify({ message: message || 'Error al procesar el pago' });
      if (status !== 'exception') return tell();
      return task.notify({ title: 'Error', message: 'Error inesperado', button: 'Cerrar', onPress: tell });
    }

    const answer = await charge(codigoPreTransaccion, () =>
      registrePayBilling(codigoPreTransaccion, {
        ...userAsPayer(payment),
        cardToken: token,
        suscripcionToken: null,
        nombreTarjetahabiente: card.name,
        emailTarjetahabiente: mail,
        codigoSuscripcionTarjeta: null,
        codigoSeguridad: card.cvv,
      }),
    );
    setForm(emptyCard);
    if (payment.typeReserve !== 'MultipleTherapy') finishPayment(payment, 'kushkiForm', answer.message);
    else task.notify({ title: 'Cita pagada con éxito', message: answer.message, onPress: goHome });
  };

  const { pass, invalid } = useChecks(problemsOf(form, price, mail), task.setMissing);
  const generateTransaction = () => {
    if (pass()) task.run(pay);
  };

  const openPlaceToPay = () =>
    task.run(async () => {
      await ensureMayPay(codigoPreTransaccion);
      const body = { ...payment.paramsBilling, tipoBoton: 'PTP' as const, idPreTransaccion: codigoPreTransaccion };
      const link = dataOf(await createTransactionBilling(body))?.linkPagoPTP;
      if (!link) throw new RequestError(somethingWrong);
      dispatch(saveLink(link));
      navigation.reset({ index: 1, routes: [{ name: 'RiVuzur' }, { name: 'PlaceToPay' }] });
    });

  const offersPlaceToPay = dataPay.permitePlaceToPay === 'S';
  const onlyPlaceToPay = offersPlaceToPay && dataPay.permiteKushki !== 'S';
  const onOpen = useEffectEvent(() => onlyPlaceToPay && openPlaceToPay());
  useEffect(() => {
    onOpen();
  }, []);

  return {
    task,
    form,
    change: (fields: Partial<CardForm>) => setForm((now) => ({ ...now, ...fields })),
    invalid,
    offersPlaceToPay,
    onlyPlaceToPay,
    generateTransaction,
    openPlaceToPay,
    shareCite: (mode: LinkMode) => task.run(() => requestPaymentLink(payment, mode)),
  };
}
