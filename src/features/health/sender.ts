import { Constant } from '@/core/settings';
import { reduxState } from '@/store/access';
import type { Sender } from './data/records';

export const currentSender = (): Sender => {
  const { codigoTipoIdentificacion, numeroIdentificacion, nombre } = reduxState.getState().signIn;
  return {
    plataforma: Constant.platform,
    version: Constant.appVersion,
    tipoIdentificacion: codigoTipoIdentificacion,
    numeroIdentificacion,
    nombreUsuario: nombre,
  };
};
