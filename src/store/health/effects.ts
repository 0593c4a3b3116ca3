import { data, effect } from '../kit';
import * as to from './actions';

const { HealthSynchronizationActions } = to;

export const HealthSynchroIndicatorsEpic = effect(
  HealthSynchronizationActions.Indicators,
  (patient, { healthSynchronizationInService }) => healthSynchronizationInService.invokeIndicators(patient),
  data(to.HealthSynchroIndicatorsSuccess),
  to.HealthSynchroIndicatorsError,
  { newest: true },
);
export const HealthSynchroWeeklyIndicatorsEpic = effect(
  HealthSynchronizationActions.IndicatorsWeekly,
  ({ idIndicador, identificacionPaciente, fecha }, { healthSynchronizationInService }) =>
    healthSynchronizationInService.invokeWeeklyIndicators(idIndicador, identificacionPaciente, fecha),
  data(to.HealthSynchroIndicatorWeeklySuccess),
  to.HealthSynchroIndicatorWeeklyError,
  { newest: true },
);
export const HealthSynchroMonthlyIndicatorsEpic = effect(
  HealthSynchronizationActions.IndicatorsMonthly,
  ({ idIndicador, identificacionPaciente, fecha }, { healthSynchronizationInService }) =>
    healthSynchronizationInService.invokeMonthlyIndicators(idIndicador, identificacionPaciente, fecha),
  data(to.HealthSynchroIndicatorMonthlySuccess),
  to.HealthSynchroIndicatorMonthlyError,
  { newest: true },
);
export const HealthSynchroGoalsIndicatorsEpic = effect(
  HealthSynchronizationActions.IndicatorsGoals,
  ({ idIndicador }, { healthSynchronizationInService }) =>
    healthSynchronizationInService.invokeIndicatorsGoals(idIndicador),
  data(to.HealthSynchroIndicatorsGoalsSuccess),
  to.HealthSynchroIndicatorsGoalsError,
  { newest: true },
);
export const HealthSynchroSpecificGoalEpic = effect(
  HealthSynchronizationActions.SpecificPatientGoal,
  ({ identificacionPaciente, idMeta }, { healthSynchronizationInService }) =>
    healthSynchronizationInService.invokeSpecificGoal(identificacionPaciente, idMeta),
  to.HealthSynchroSpecificGoalSuccess,
  to.HealthSynchroSpecificGoalError,
);
export const HealthSynchroPatientIndicatorsEpic = effect(
  HealthSynchronizationActions.SynchroPatientIndicators,
  (upload, { healthSynchronizationInService }) => healthSynchronizationInService.invokeSynchroIndicators(upload),
  to.HealthSynchroPatientIndicatorsSuccess,
  to.HealthSynchroPatientIndicatorsError,
);
export const HealthSynchroGarminIndicatorsEpic = effect(
  HealthSynchronizationActions.SynchroGarminIndicators,
  (link, { healthSynchronizationInService }) => healthSynchronizationInService.invokeSynchroIndicatorsGarmin(link),
  to.HealthSynchroGarminIndicatorsSuccess,
  to.HealthSynchroGarminIndicatorsError,
);
export const HealthSynchroLastIndicatorsEpic = effect(
  HealthSynchronizationActions.SynchroLastIndicators,
  ({ identificacionPaciente }, { healthSynchronizationInService }) =>
    healthSynchronizationInService.invokeSynchroLastIndicators(identificacionPaciente),
  data(to.HealthSynchroLastIndicatorsSuccess),
  to.HealthSynchroLastIndicatorsError,
  { newest: true },
);

export const effects = [
  HealthSynchroIndicatorsEpic,
  HealthSynchroWeeklyIndicatorsEpic,
  HealthSynchroMonthlyIndicatorsEpic,
  HealthSynchroGoalsIndicatorsEpic,
  HealthSynchroSpecificGoalEpic,
  HealthSynchroPatientIndicatorsEpic,
  HealthSynchroGarminIndicatorsEpic,
  HealthSynchroLastIndicatorsEpic,
];
