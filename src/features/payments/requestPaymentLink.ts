import { ensureMayPay } from './charge';
import type { LinkMode } from './data/records';
import type { GatewayContext } from './gateway';
import { sendPaymentLink } from './paymentLink';

/** Only a single appointment can be paid by somebody else. */
export const offersLink = ({ typeReserve, reservationCode }: GatewayContext) =>
  typeReserve === 'C' && !!reservationCode;

export const requestPaymentLink = async (payment: GatewayContext, mode: LinkMode) => {
  await ensureMayPay(payment.codigoPreTransaccion);
  await sendPaymentLink(payment.reservationCode, mode, payment.isOnline);
};
