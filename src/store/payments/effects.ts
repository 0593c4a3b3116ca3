import { data, effect } from '../kit';
import { unanswered } from '../shapes';
import * as to from './actions';

const { PaymentActions } = to;

export const getBillingDataEpic = effect(
  PaymentActions.GetBillingData,
  (args, { paymentService }) => paymentService.invokeGetBillingData(args),
  data(to.getBillingDataSuccess),
  to.getBillingDataFailure,
  { newest: true },
);
export const postCreatePreTransactionEpic = effect(
  PaymentActions.PostCreatePreTransaction,
  ({ params, body }, { paymentService }) => paymentService.invokePostCreatePreTransaction(params, body),
  to.postCreatePreTransactionSuccess,
  unanswered(to.postCreatePreTransactionFailure),
  { whole: true },
);
export const postCreateVirtualTransactionEpic = effect(
  PaymentActions.PostCreateVirtualTransaction,
  ({ params, body }, { paymentService }) => paymentService.invokePostCreateVirtualTransaction(params, body),
  data(to.postCreateVirtualTransactionSuccess),
  to.postCreateVirtualTransactionFailure,
);
export const postRegisterNuveiPaymentEpic = effect(
  PaymentActions.PostRegisterNuveiPayment,
  ({ params, body }, { paymentService }) => paymentService.invokePostRegisterNuveiPayment(params, body),
  to.postRegisterNuveiPaymentSuccess,
  to.postRegisterNuveiPaymentFailure,
  { whole: true },
);
export const postRegisterKushkiPaymentEpic = effect(
  PaymentActions.PostRegisterKushkiPayment,
  ({ params, body }, { paymentService }) => paymentService.invokePostRegisterKushkiPayment(params, body),
  ({ message }) => to.postRegisterKushkiPaymentSuccess(message),
  to.postRegisterKushkiPaymentFailure,
);
export const getCardsEpic = effect(
  PaymentActions.GetCards,
  ({ virusu }, { paymentService }) => paymentService.invokeGetCards(virusu),
  data(to.getCardsSuccess),
  to.getCardsFailure,
  { newest: true },
);
export const postVerifyCardEpic = effect(
  PaymentActions.PostVerifyCard,
  (args, { paymentService }) => paymentService.invokePostVerifyCard(args),
  to.postVerifyCardSuccess,
  to.postVerifyCardFailure,
  { whole: true },
);
export const postRegisterCardEpic = effect(
  PaymentActions.PostRegisterCard,
  (card, { paymentService }) => paymentService.invokePostRegisterCard(card),
  ({ message }) => to.postRegisterCardSuccess(message),
  to.postRegisterCardFailure,
);
export const deleteCardEpic = effect(
  PaymentActions.DeleteCard,
  ({ codigoTarjetaSuscrita }, { paymentService }) => paymentService.invokeDeleteCard(codigoTarjetaSuscrita),
  ({ message }) => to.deleteCardSuccess(message),
  to.deleteCardFailure,
);

export const effects = [
  getBillingDataEpic,
  postCreatePreTransactionEpic,
  postCreateVirtualTransactionEpic,
  postRegisterNuveiPaymentEpic,
  postRegisterKushkiPaymentEpic,
  getCardsEpic,
  postVerifyCardEpic,
  postRegisterCardEpic,
  deleteCardEpic,
];
