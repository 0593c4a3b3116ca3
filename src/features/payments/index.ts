export { getReservationDetail } from './data/reservation';
export { createPreTransaction, finishCheckout, openPayment } from './handOver';
export { deliverPaymentLink, sendPaymentLink } from './paymentLink';
