import { type Answer, answerOf, CancelledError, dataOf } from '@/core/answer';
import { Constant } from '@/core/settings';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { PaymentRepository } from './data/useCases';

/** Nobody knows whether the money was taken. */
export class UnknownChargeError extends Error {}

/** Whether the backend has understood a request and turned it down. */
export const isKnownRefusal = (error: unknown) => {
  const answer = answerOf(error);
  return !!answer && !answer.success && answer.code in Constant.errorServer;
};

/** Pre-transactions whose last charge may have gone through: it got no answer, or the server broke down over it. */
const unconfirmed = new Set<number>();

/** After a charge that may have gone through, reads the pre-transaction again. Throws unless it is still to be paid. */
export const ensureUnpaid = async (idPreTransaccion: number) => {
  if (!unconfirmed.has(idPreTransaccion)) return;
  dataOf(await PaymentRepository.getBillingData$({ idPreTransaccion, virusu: selectUserId(reduxState.getState()) }));
  unconfirmed.delete(idPreTransaccion);
};

/**
 * Sends a request that takes money, once, and gives its successful answer. A refusal is thrown as it is; a missing or
 * unreadable answer, or one that `isComplete` rejects, as an `UnknownChargeError`.
 */
export const charge = async <D>(
  idPreTransaccion: number,
  send: () => Promise<Answer<D>>,
  isComplete: (data: D) => boolean = () => true,
) => {
  await ensureUnpaid(idPreTransaccion);
  try {
    const answer = await send();
    if (isComplete(dataOf(answer))) return answer;
  } catch (error) {
    const answer = answerOf(error);
    if (error instanceof CancelledError) throw error;
    if (answer) {
      if (answer.code >= 500) unconfirmed.add(idPreTransaccion);
      throw error;
    }
  }
  unconfirmed.add(idPreTransaccion);
  throw new UnknownChargeError();
};

/** Nuvei tells the outcome in `estado`: an answer without one is neither a payment nor a refusal. */
export const chargeNuvei = async <D extends { estado: string | null }>(
  idPreTransaccion: number,
  send: () => Promise<Answer<D | null>>,
) => {
  const { data, message } = await charge(idPreTransaccion, send, (data) => !!data?.estado);
  return { data: data as D, message };
};
