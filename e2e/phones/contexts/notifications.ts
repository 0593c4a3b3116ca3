import type { Contexts } from '../context';

export const contexts: Contexts = {
  MessageInApp: () => ({ notificationType: '775120', idCola: '55' }),
  NotificationPromotion: () => ({ idReferencial: '2' }),
};
