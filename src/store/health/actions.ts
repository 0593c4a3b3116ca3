import type { Answer } from '@/core/answer';
import type {
  GarminLink,
  Goal,
  IndicatorPeriodParams,
  Indicators,
  LastIndicators,
  MonthlyIndicators,
  PatientIndicators,
  WeeklyIndicators,
} from '@/features/health/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';

export const HealthSynchronizationActions = types('healthsynchronization', {
  Indicators: is<string>(),
  IndicatorsSuccess: is<Indicators[]>(),
  IndicatorsError: is<Failure>(),
  IndicatorsWeekly: is<IndicatorPeriodParams>(),
  IndicatorsWeeklySuccess: is<WeeklyIndicators>(),
  IndicatorsWeeklyError: is<Failure>(),
  IndicatorsMonthly: is<IndicatorPeriodParams>(),
  IndicatorsMonthlySuccess: is<MonthlyIndicators>(),
  IndicatorsMonthlyError: is<Failure>(),
  IndicatorsGoals: is<{ idIndicador: number }>(),
  IndicatorsGoalsSuccess: is<Goal[]>(),
  IndicatorsGoalsError: is<Failure>(),
  GoogleFitPermissionsDenied: is<object>(),
  GoogleFitPermissionsAuthorized: is<object>(),
  SpecificPatientGoal: is<{ identificacionPaciente: string; idMeta: number }>(),
  SpecificPatientGoalSuccess: is<Answer>(),
  SpecificPatientGoalError: is<Failure>(),
  SetCurrentGoal: is<number | string>(),
  SetCurrentIndicator: is<Indicators>(),
  SynchroPatientIndicators: is<PatientIndicators>(),
  SynchroPatientIndicatorsSuccess: is<Answer>(),
  SynchroPatientIndicatorsError: is<Failure>(),
  SynchroGarminIndicators: is<GarminLink>(),
  SynchroGarminIndicatorsSuccess: is<Answer>(),
  SynchroGarminIndicatorsError: is<Failure>(),
  SynchroLastIndicators: is<{ identificacionPaciente: string }>(),
  SynchroLastIndicatorsSuccess: is<LastIndicators | null>(),
  SynchroLastIndicatorsError: is<Failure>(),
});
const T = HealthSynchronizationActions;

export const HealthSynchroIndicators = creator(T.Indicators);
export const HealthSynchroIndicatorsSuccess = creator(T.IndicatorsSuccess);
export const HealthSynchroIndicatorsError = failure(T.IndicatorsError);
export const HealthSynchroIndicatorWeekly = named(T.IndicatorsWeekly, 'idIndicador', 'identificacionPaciente', 'fecha');
export const HealthSynchroIndicatorWeeklySuccess = creator(T.IndicatorsWeeklySuccess);
export const HealthSynchroIndicatorWeeklyError = failure(T.IndicatorsWeeklyError);
export const HealthSynchroIndicatorMonthly = named(
  T.IndicatorsMonthly,
  'idIndicador',
  'identificacionPaciente',
  'fecha',
);
export const HealthSynchroIndicatorMonthlySuccess = creator(T.IndicatorsMonthlySuccess);
export const HealthSynchroIndicatorMonthlyError = failure(T.IndicatorsMonthlyError);
export const HealthSynchroIndicatorsGoals = named(T.IndicatorsGoals, 'idIndicador');
export const HealthSynchroIndicatorsGoalsSuccess = creator(T.IndicatorsGoalsSuccess);
export const HealthSynchroIndicatorsGoalsError = failure(T.IndicatorsGoalsError);
export const HealthSynchroGoogleFitDenied = () => act(T.GoogleFitPermissionsDenied, {});
export const HealthSynchroGoogleFitAuthorized = () => act(T.GoogleFitPermissionsAuthorized, {});
export const HealthSynchroSpecificGoal = named(T.SpecificPatientGoal, 'identificacionPaciente', 'idMeta');
export const HealthSynchroSpecificGoalSuccess = creator(T.SpecificPatientGoalSuccess);
export const HealthSynchroSpecificGoalError = failure(T.SpecificPatientGoalError);
export const HealthSynchroSetCurrentIndicator = creator(T.SetCurrentIndicator);
export const HealthSynchroSetCurrentGoal = creator(T.SetCurrentGoal);
export const HealthSynchroPatientIndicators = creator(T.SynchroPatientIndicators);
export const HealthSynchroPatientIndicatorsSuccess = creator(T.SynchroPatientIndicatorsSuccess);
export const HealthSynchroPatientIndicatorsError = failure(T.SynchroPatientIndicatorsError);
export const HealthSynchroGarminIndicators = creator(T.SynchroGarminIndicators);
export const HealthSynchroGarminIndicatorsSuccess = creator(T.SynchroGarminIndicatorsSuccess);
export const HealthSynchroGarminIndicatorsError = failure(T.SynchroGarminIndicatorsError);
export const HealthSynchroLastIndicators = named(T.SynchroLastIndicators, 'identificacionPaciente');
export const HealthSynchroLastIndicatorsSuccess = creator(T.SynchroLastIndicatorsSuccess);
export const HealthSynchroLastIndicatorsError = failure(T.SynchroLastIndicatorsError);
