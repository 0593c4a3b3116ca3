import { Constant } from '@/core/settings';
import { useQuery } from '@/session/useQuery';
import { reduxState } from '@/store/access';
import { KYU } from '@/store/priority/actions';
import { request } from '@/store/request';

export const trackingCode = () => reduxState.getState().versionControl.codigoRastreo;

/** What both lists of appointments say about the app that asks. */
export const deviceParams = () => ({
  plataforma: Constant.platform.toUpperCase(),
  version: Constant.appVersion,
  codigoRastreo: trackingCode(),
});

/** Whoever has never been a patient has no number, and no reservations. */
export const usePriorityReservations = (numeroPaciente: string | null, enabled = true) =>
  useQuery([numeroPaciente], async () => (numeroPaciente ? request(KYU(numeroPaciente)) : []), {
    enabled,
    refetchOnFocus: true,
  });
