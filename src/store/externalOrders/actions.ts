import type { OrderAgreement } from '@/features/externalOrders/data/records';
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
  convention: OrderAgreement | null;
  aplicaPagoDigitalObligatorio: string | null;
  secuenciaAfiliado: number | null;
  aplicaVerificacionConvenio: string | null;
  idCliente: string | number | null;
};
export type OrderPhoto = { name: string; type: string; uri: string };
/** The visit that was reserved last, until the list of orders is read again. */
export type ReservedVisit = {
  codigoSolicitud: number;
  codigoReserva: number | null;
  dateSelected: string;
  horary: string;
};

export const ExternalOrderActions = types('externalOrder', {
  SaveExternalOrderParams: is<ExternalOrderParams>(),
  SaveExternalOrderDelivery: is<boolean>(),
  SetFamiliar: is<Familiar>(),
  SetLocation: is<OrderLocation>(),
  SaveConvenio: is<OrderConvention>(),
  SaveDataPhoto: is<OrderPhoto>(),
  SavePaymentIsDomicilio: is<boolean>(),
  SaveReservedVisit: is<ReservedVisit | null>(),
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
export const saveReservedVisit = creator(ExternalOrderActions.SaveReservedVisit);
