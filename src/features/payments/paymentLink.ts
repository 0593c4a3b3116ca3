import { loadCode } from '@/core/loadCode';
import { share } from '@/platform/share';
import { reduxState } from '@/store/access';
import { selectVersionControl } from '@/store/account/selectors';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import type { LinkMode, PaymentLink } from './data/records';
import { finishCheckout, goHome } from './handOver';

type Options = {
  isOnline?: string | null;
  /** Whether a copied link ends on the screen that tells the deadline, or at home. */
  showDeadline?: boolean;
};

/** Shares or copies a payment link and leaves the checkout. Without a link, or when it can't be copied, the screen stays. */
export const deliverPaymentLink = async (
  mode: LinkMode,
  linkPago: PaymentLink | null | undefined,
  { isOnline, showDeadline = true }: Options = {},
) => {
  const link = linkPago?.kushki;
  if (!link) return showDangerMsg('Problemas en acceder al link');
  if (mode === 'W') {
    goHome();
    share({ title: 'Halbo', subject: 'Link de pago', message: link });
    return;
  }
  const { copyText } = await loadCode(import('@/platform/clipboard'));
  await copyText(link);
  showSuccessMessage('Link copiado');
  if (!showDeadline) return goHome();
  finishCheckout('LinkPaySuccess', { typeCite: isOnline === 'S' ? 'online' : 'presential', message: linkPago.mensaje });
};

/** Asks for the link of an hour that is reserved already, and delivers it. */
export const sendPaymentLink = async (reservationCode: number | null, mode: LinkMode, isOnline: string) => {
  const { getPaymentLink } = await loadCode(import('./data/calls'));
  const data = await getPaymentLink(reservationCode, mode, selectVersionControl(reduxState.getState()).codigoRastreo);
  await deliverPaymentLink(mode, data?.linkPago, { isOnline, showDeadline: data?.aplicaProntoPago === 'S' });
};
