import type { RootState } from '../root';

export const selectPayment = (state: RootState) => state.payment;
export const selectPreTransactionPayload = (state: RootState) => state.payment.preTransactionPayload;
export const selectBillingData = (state: RootState) => state.payment.billingData;
export const selectVirtualTransactionData = (state: RootState) => state.payment.virtualTransactionData;
export const selectNuveiPaymentPayload = (state: RootState) => state.payment.nuveiPaymentPayload;
export const selectCardsData = (state: RootState) => state.payment.cardsData;
export const selectVerifyCardPayload = (state: RootState) => state.payment.verifyCardPayload;
