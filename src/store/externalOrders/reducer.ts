import type { Familiar } from '@/features/family/data/records';
import { merge, reducer } from '../kit';
import {
  ExternalOrderActions,
  type ExternalOrderParams,
  type OrderConvention,
  type OrderLocation,
  type OrderPhoto,
  type ReservedVisit,
} from './actions';

const noLocation: OrderLocation = { reference: null, codigoCiudad: null, latitud: null, longitud: null };
const noConvention: OrderConvention = {
  codigoEmpConvenio: null,
  codigoConvenio: null,
  convention: null,
  aplicaPagoDigitalObligatorio: null,
  secuenciaAfiliado: null,
  aplicaVerificacionConvenio: null,
  idCliente: null,
};
const newOrder = {
  externalOrderParams: null as ExternalOrderParams | null,
  settedFamiliar: null as Familiar | null,
  ...noLocation,
  ...noConvention,
};

export const initialExternalOrderState = {
  ...newOrder,
  isExternalOrder: false,
  isDomicio: false,
  dataPhoto: null as OrderPhoto | null,
  paymentIsDomicilio: false,
  reservedVisit: null as ReservedVisit | null,
};
export const ExternalOrderReducer = reducer(initialExternalOrderState, ExternalOrderActions, {
  SaveExternalOrderParams: 'externalOrderParams',
  SaveExternalOrderDelivery: (_, isDomicio) => ({ ...newOrder, isExternalOrder: true, isDomicio }),
  SetFamiliar: 'settedFamiliar',
  SetLocation: merge,
  SaveConvenio: merge,
  SaveDataPhoto: 'dataPhoto',
  SavePaymentIsDomicilio: 'paymentIsDomicilio',
  SaveReservedVisit: 'reservedVisit',
});
