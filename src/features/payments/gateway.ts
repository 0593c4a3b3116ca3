import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { navigation } from '@/session/navigation';
import { useHiddenFromRecording } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { reduxState } from '@/store/access';
import { selectSignInState, selectUserId } from '@/store/account/selectors';
import { getCards, initiateOTPFlow, saveCard, saveDataCard } from '@/store/payments/actions';
import { selectPayment } from '@/store/payments/selectors';
import { request } from '@/store/request';
import { showDangerMsg } from '@/ui/dialogs/flash';
import type { NuveiPayment, SavedCard } from './data/records';
import { finishCheckout } from './handOver';
import { type PaidBy, resultOf } from './results';

const readGatewayContext = () => {
  const slice = selectPayment(reduxState.getState());
  const { price, codigoPreTransaccion, codeTransaction, dataTransaction, paramsBilling, dataBilling, dataPay } = slice;
  if (!price || !codigoPreTransaccion || !codeTransaction || !dataTransaction) return null;
  if (!paramsBilling || !dataBilling || !dataPay) return null;
  return {
    ...slice,
    price,
    codigoPreTransaccion,
    codeTransaction,
    dataTransaction,
    paramsBilling,
    dataBilling,
    dataPay,
  };
};

/** What "Payment" has left for the card screens. */
export type GatewayContext = NonNullable<ReturnType<typeof readGatewayContext>>;

/**
 * For every screen that handles a card: copies the checkout as it opens, or turns back (null) without one, and keeps the
 * screen out of the session recording.
 */
export function useGatewayContext(hasOwnParams: (payment: GatewayContext) => boolean = () => true) {
  const [payment] = useState(readGatewayContext);
  useHiddenFromRecording();
  return useParamsGuard(!!payment && hasOwnParams(payment)) ? payment : null;
}

/** The signed-in user as the payer of a charge. */
export const userAsPayer = ({ codeTransaction }: GatewayContext) => {
  const { codigoTipoIdentificacion, numeroIdentificacion } = selectSignInState(reduxState.getState());
  return {
    tipoIdentificacion: Number(codigoTipoIdentificacion),
    numeroIdentificacion: numeroIdentificacion ?? '',
    codigoTransaccion: codeTransaction,
  };
};

export const finishPayment = (payment: GatewayContext, paidBy: PaidBy, message: string) =>
  finishCheckout(...resultOf(payment, paidBy, message));

/** Goes on from an approved or pending Nuvei payment. False when it was refused. */
export const followNuveiPayment = (
  payment: GatewayContext,
  paidBy: PaidBy,
  { data, message }: { data: NuveiPayment; message: string },
) => {
  if (data.estado === 'APPROVED') finishPayment(payment, paidBy, message);
  else if (data.estado === 'PENDING') {
    reduxState.dispatch(initiateOTPFlow());
    reduxState.dispatch(saveCard(data));
    navigation.dispatch(StackActions.push('OTPPaymentNuvei', { isCardPayment: paidBy === 'savedNuvei' }));
  } else return false;
  return true;
};

export const loadSavedCards = async () => (await request(getCards(selectUserId(reduxState.getState())))) ?? [];

/** Stores the cards that "CardsNuvei" offers, beside the checkout as it stands. */
export const dispatchSaveDataCard = (cards: SavedCard[]) => {
  const now = selectPayment(reduxState.getState());
  reduxState.dispatch(
    saveDataCard(
      now.price,
      now.dataBilling,
      now.dataPacient,
      now.codigoPreTransaccion,
      cards.length ? cards : null,
      now.typeReserve,
      now.isOnline,
      now.dataPay,
      now.paramsBilling,
      now.reservationCode,
      false,
    ),
  );
};

/** The list is read again: a card may have been added or deleted since "Payment" read it. */
export const openSavedCards = async () => {
  const cards = await loadSavedCards();
  if (!cards.length) return showDangerMsg('No tienes tarjetas guardadas. Regresa para ingresar otra tarjeta.');
  dispatchSaveDataCard(cards);
  navigation.navigate('CardsNuvei');
};
