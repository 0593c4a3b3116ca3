import type { ReserveType, SuccessData } from './data/records';
import type { ResultRoute } from './handOver';

/** How the payment ended: on the Kushki form, with a card of Nuvei's page, a saved card, or after a one-time code. */
export type PaidBy = 'kushkiForm' | 'nuveiForm' | 'savedNuvei' | 'savedKushki' | 'code';

/** The result screen of an approved payment, and what it is told. */
export const resultOf = (
  { typeReserve, isOnline }: { typeReserve: ReserveType; isOnline: string },
  paidBy: PaidBy,
  answerMessage: string,
): [ResultRoute, SuccessData] => {
  const message = answerMessage || null;
  const modality = isOnline === 'S' ? 'online' : 'presential';
  if (typeReserve === 'C') return ['SuccessNew', { typeCite: modality, message }];
  if (typeReserve === 'Pl') return ['Success', { typeCite: 'plan', message }];
  if (typeReserve === 'P') {
    return ['Success', { typeCite: 'promotion', message: 'Tu compra se realizó exitosamente.  ¡Nos vemos pronto!' }];
  }
  // Exams, orders and home visits: paying books nothing.
  if (typeReserve === 'L') {
    return ['Success', { typeCite: 'L', message: message ?? 'Tu pago se realizó exitosamente. ¡Nos vemos pronto!' }];
  }
  if (paidBy === 'kushkiForm' || paidBy === 'code') return ['Success', { typeCite: modality, message }];
  return ['Success', { typeCite: typeReserve, message: paidBy === 'savedKushki' ? message : '¡Nos vemos pronto!' }];
};
