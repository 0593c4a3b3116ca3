import { effect } from '../kit';
import * as to from './actions';

const { KYUActions } = to;

export const KYUEpic = effect(
  KYUActions.KYU,
  (numeroPaciente, { KYUInService }) => KYUInService.invokeKYU(numeroPaciente),
  ({ data }) => to.KYUSuccess(data ?? []),
  to.KYUError,
  { newest: true },
);
export const KYUDeleteEpic = effect(
  KYUActions.KYUDelete,
  (codigoReserva, { KYUInService }) => KYUInService.invokeKYUDelete(codigoReserva),
  ({ data }, codigoReserva) => to.KYUDeleteSuccess(data?.mensaje ?? '', codigoReserva),
  to.KYUDeleteError,
);

export const effects = [KYUEpic, KYUDeleteEpic];
