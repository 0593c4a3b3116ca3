import type { Center } from '@/features/booking/data/records';
import type { LocationsParams } from '@/features/locations/data/records';
import { creator, effect, is, merge, reducer, types } from '../kit';

export const LocationsActions = types('locations', {
  GetLocations: is<LocationsParams>('getLocations'),
  GetLocationsSuccess: is<{ centers: Center[] }>('getLocationsSuccess'),
});

export const getLocations = creator(LocationsActions.GetLocations);
export const getLocationsSuccess = creator(LocationsActions.GetLocationsSuccess);

export const initialLocationsState = {
  cercanos: '',
  longitudUbicacion: 0,
  latitudUbicacion: 0,
  centers: [] as Center[],
};
export const LocationsReducer = reducer(initialLocationsState, LocationsActions, {
  GetLocations: merge,
  GetLocationsSuccess: merge,
});

/** A failure leaves the centres as they were. */
export const LocationsEpic = effect(
  LocationsActions.GetLocations,
  (args, { LocationsService }, { versionControl }) =>
    LocationsService.invokeLocations(args, versionControl.codigoRastreo),
  ({ data }) => getLocationsSuccess({ centers: data }),
  () => [],
  { newest: true },
);
