import type { Convention } from '@/features/booking/data/records';
import type { Familiar } from '@/features/family/data/records';
import { creator, is, named, types } from '../kit';

/** The patient whose external orders are listed, and the user who looks at them. */
export type ExternalOrderParams = {
  user: {
    numeroIdentificacion: string;
    nombre: string | null;
    codigoTipoIdentificacion: number | null;
    numeroPaciente: string | null;
  };
  ciSelected: string;
  nameSelected: string;
  typeIdentification: string | number;
  numberPacient: string | number;
};
export type OrderLocation = {
  reference: string | null;
  codigoCiudad: string | number | null;
  latitud: number | null;
  longitud: number | null;
};
export type OrderConvention = {
  codigoEmpConvenio: string | number | null;
  codigoConvenio: string | number | null;
  convention: Convention | null;
  aplicaPagoDigitalObligatorio: string | null;
  secuenciaAfiliado: number | null;
  aplicaVerificacionConvenio: string | null;
  idCliente: string | number | null;
};
export type OrderPhoto = { name: string; type: string; uri: string };

export const ExternalOrderActions = types('externalOrder', {
  SaveExternalOrderParams: is<ExternalOrderParams>(),
  SaveExternalOrderDelivery: is<boolean>(),
  SetFamiliar: is<Familiar>(),
  SetLocation: is<OrderLocation>(),
  SaveConvenio: is<OrderConvention>(),
  SaveDataPhoto: is<OrderPhoto>(),
  SavePaymentIsDomicilio: is<boolean>(),
});

export const SaveExternalOrderParams = creator(ExternalOrderActions.SaveExternalOrderParams);
/** Begins a new order: at home, or not. */
export const saveExternalOrderDelivery = creator(ExternalOrderActions.SaveExternalOrderDelivery);
export const setFamiliarExternal = creator(ExternalOrderActions.SetFamiliar);
export const setLocationRef = named(
  ExternalOrderActions.SetLocation,
  'reference',
  'codigoCiudad',
  'latitud',
  'longitud',
);
export const saveConvenio = named(
  ExternalOrderActions.SaveConvenio,
  'codigoEmpConvenio',
  'codigoConvenio',
  'convention',
  'aplicaPagoDigitalObligatorio',
  'secuenciaAfiliado',
  'aplicaVerificacionConvenio',
  'idCliente',
);
export const saveDataPhoto = creator(ExternalOrderActions.SaveDataPhoto);
export const savePaymentIsDomicilio = creator(ExternalOrderActions.SavePaymentIsDomicilio);
