export { getReservationDetail } from './data/calls';
export { type Checkout, createPreTransaction, finishCheckout, openPayment } from './handOver';
export { PaymentLinkOffer } from './parts/PaymentLinkOffer';
export { deliverPaymentLink } from './paymentLink';
