import { data, effect } from '../kit';
import * as to from './actions';

export const getConfigurationsEpic = effect(
  to.ConfigurationsActions.GetConfigurations,
  (args, { configurationsService }) => configurationsService.invokeGetConfigurations(args),
  data(to.getConfigurationsSuccess),
  to.getConfigurationsFailure,
  { newest: true },
);

export const effects = [getConfigurationsEpic];
