import type { KYUReservation } from '@/features/priority/data/records';
import { reducer } from '../kit';
import { notLoading } from '../shapes';
import { KYUActions } from './actions';

const waiting = { start: { loading: true } };

export const initialKYUState = { ...notLoading, KYU: [] as KYUReservation[], deleteMessage: '' };
export const KYUReducer = reducer(
  initialKYUState,
  KYUActions,
  {
    KYUDeleteSuccess: ({ KYU }, { deleteMessage, codigoReserva }) => ({
      deleteMessage,
      KYU: KYU.filter((reservation) => String(reservation.codigoReserva) !== codigoReserva),
      status: 'success',
      loading: false,
    }),
  },
  { KYU: { ...waiting, data: 'KYU', bySubject: 'KYU' }, KYUDelete: waiting },
);
