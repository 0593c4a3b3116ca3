export { getReservationDetail } from './data/calls';
export { type Checkout, createPreTransaction, finishCheckout, openPayment } from './handOver';
export { deliverPaymentLink } from './paymentLink';
