import { reduxState } from '@/store/access';
import { selectVersionControl } from '@/store/account/selectors';
import { getPaymentLink } from './data/calls';
import type { LinkMode } from './data/records';
import type { GatewayContext } from './gateway';
import { deliverPaymentLink } from './paymentLink';

/** Only a single appointment can be paid by somebody else. */
export const offersLink = ({ typeReserve, reservationCode }: GatewayContext) =>
  typeReserve === 'C' && !!reservationCode;

export const requestPaymentLink = async ({ reservationCode, isOnline }: GatewayContext, mode: LinkMode) => {
  const data = await getPaymentLink(reservationCode, mode, selectVersionControl(reduxState.getState()).codigoRastreo);
  await deliverPaymentLink(mode, data?.linkPago, { isOnline, showDeadline: data?.aplicaProntoPago === 'S' });
};
