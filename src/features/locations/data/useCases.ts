import { get } from '@/core/endpoint';
import { once } from '@/core/once';
import { DtoToCentersPayload } from '@/features/booking/data/records';
import type { LocationsParams } from './records';

export const LocationsRepository = {
  getLocations$: get(
    'agenda/centrosmedicos',
    'codigoEmpresa==1 codigoRastreo=null tipoFlujo cercanos latitudUbicacion longitudUbicacion',
    DtoToCentersPayload,
  ),
};

export class LocationsUseCase {
  invokeLocations = (params: LocationsParams, codigoRastreo: string | null) =>
    LocationsRepository.getLocations$({ ...params, codigoRastreo, tipoFlujo: 'agenda/ubicaciones' });
}

export const LocationsUseCaseSingleton = { getInstanceLocationsUseCase: once(() => new LocationsUseCase()) };

export const services = { LocationsService: LocationsUseCaseSingleton.getInstanceLocationsUseCase };
