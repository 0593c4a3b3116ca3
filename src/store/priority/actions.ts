import type { KYUReservation } from '@/features/priority/data/records';
import { creator, type Failure, failure, is, named, types } from '../kit';

export const KYUActions = types('kyu', {
  KYU: is<string | number>(),
  KYUSuccess: is<KYUReservation[]>(),
  KYUError: is<Failure>(),
  KYUDelete: is<string>(),
  KYUDeleteSuccess: is<{ deleteMessage: string; codigoReserva: string }>(),
  KYUDeleteError: is<Failure>(),
});

export const KYU = creator(KYUActions.KYU);
export const KYUSuccess = creator(KYUActions.KYUSuccess);
export const KYUError = failure(KYUActions.KYUError);
export const KYUDelete = creator(KYUActions.KYUDelete);
export const KYUDeleteSuccess = named(KYUActions.KYUDeleteSuccess, 'deleteMessage', 'codigoReserva');
export const KYUDeleteError = failure(KYUActions.KYUDeleteError);
