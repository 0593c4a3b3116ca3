import { data, effect } from '../kit';
import * as to from './actions';

export const getConfigurationsEpic = effect(
  to.ConfigurationsActions.GetConfigurations,
  (args, { configurationsService }) => configurationsService.invokeGetConfigurations(args),
  data(to.getConfigurationsSuccess),
  to.getConfigurationsFailure,
  { newest: true },
);
// without an answer the map keeps the centres that it had
export const LocationsEpic = effect(
  to.LocationsActions.GetLocations,
  (args, { LocationsService }, { versionControl }) =>
    LocationsService.invokeLocations(args, versionControl.codigoRastreo),
  ({ data }) => to.getLocationsSuccess({ centers: data }),
  () => [],
  { newest: true },
);

export const effects = [getConfigurationsEpic, LocationsEpic];
