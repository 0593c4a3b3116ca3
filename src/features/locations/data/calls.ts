import { get } from '@/core/endpoint';
import { DtoToMapCentresPayload, type LocationsParams } from './records';

const getCentres = get(
  'agenda/centrosmedicos',
  'cercanos longitudUbicacion codigoRastreo=null latitudUbicacion codigoEmpresa==1 tipoFlujo',
  DtoToMapCentresPayload,
  { channel: false },
);
export const getMapCentres = (params: LocationsParams, codigoRastreo: string | null) =>
  getCentres({ ...params, codigoRastreo, tipoFlujo: 'agenda/ubicaciones' });
