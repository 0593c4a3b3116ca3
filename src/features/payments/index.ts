export { getReservationDetail } from './data/reservation';
export { createPreTransaction, finishCheckout, openPayment } from './handOver';
export { PaymentLinkOffer } from './parts/PaymentLinkOffer';
export { deliverPaymentLink } from './paymentLink';
