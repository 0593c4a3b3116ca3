import { get, put } from '@/core/endpoint';
import { DtoToInboxPayload, DtoToPayload, DtoToTreatmentPromotionPayload, DtoToUnreadPayload } from './records';

const noChannel = { channel: false } as const;

export const getInbox = get('notificaciones/bandeja', 'codigoUsuario', DtoToInboxPayload);
export const getUnread = get('notificaciones/cantidad', 'codigoUsuario', DtoToUnreadPayload);
export const markRead = put('notificaciones/bandeja/leido/{codigoNotificacion}', '', DtoToPayload, noChannel);

export const getPromotionOfQueue = get(
  'tratamientos/notificaciones',
  'tipoFiltro==ID_COLA valorFiltro virusu',
  DtoToTreatmentPromotionPayload,
);
export const getPromotionOfReference = get(
  'tratamientos/notificaciones',
  'tipoFiltro==ID_REFERENCIAL valorFiltro virusu',
  DtoToTreatmentPromotionPayload,
  noChannel,
);

export const confirmTurn = put('agenda/confirmaTurno', '', DtoToPayload, noChannel);
