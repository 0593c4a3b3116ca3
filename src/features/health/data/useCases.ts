import { get, post } from '@/core/endpoint';
import { once } from '@/core/once';
import {
  DtoToGenericPayload,
  DtoToGoalPayload,
  DtoToIndicatorsPayload,
  DtoToLastIndicatorsPayload,
  DtoToMonthlyIndicatorPayload,
  DtoToWeeklyIndicatorPayload,
  type GarminLink,
  type PatientIndicators,
} from './records';

const noChannel = { channel: false } as const;

export const HealthSynchronizationRepository = {
  getIndicators$: get('fit/indicadores/paciente/{patient}', '', DtoToIndicatorsPayload, noChannel),
  getWeeklyIndicators$: get(
    'fit/indicadores/{id}/paciente/{patient}/semanal',
    'fecha',
    DtoToWeeklyIndicatorPayload,
    noChannel,
  ),
  getMonthlyIndicators$: get(
    'fit/indicadores/{id}/paciente/{patient}/mensual',
    'fecha',
    DtoToMonthlyIndicatorPayload,
    noChannel,
  ),
  getIndicatorsGoals$: get('fit/indicadores/{id}/metas', '', DtoToGoalPayload, noChannel),
  postSpecificGoal$: post('fit/pacientes/{patient}/meta', '', DtoToGenericPayload, noChannel),
  postSynchroIndicators$: post('fit/indicadores/paciente', '', DtoToGenericPayload, noChannel),
  postSynchroIndicatorsGarmin$: post('fit/indicadores/garmin/paciente', '', DtoToGenericPayload, noChannel),
  getSynchroLastIndicators$: get(
    'fit/pacientes/{patient}/ultimaSincronizacion',
    '',
    DtoToLastIndicatorsPayload,
    noChannel,
  ),
};
const repository = HealthSynchronizationRepository;

export class HealthSynchronizationUseCase {
  invokeIndicators = (patient: string) => repository.getIndicators$({ patient });
  invokeWeeklyIndicators = (id: number, patient: string, fecha: string) =>
    repository.getWeeklyIndicators$({ id, patient, fecha });
  invokeMonthlyIndicators = (id: number, patient: string, fecha: string) =>
    repository.getMonthlyIndicators$({ id, patient, fecha });
  invokeIndicatorsGoals = (id: number) => repository.getIndicatorsGoals$({ id });
  invokeSpecificGoal = (patient: string, idMetaIndicador: number) =>
    repository.postSpecificGoal$({ idMetaIndicador }, { patient });
  invokeSynchroIndicators = (upload: PatientIndicators) => repository.postSynchroIndicators$(upload);
  invokeSynchroIndicatorsGarmin = (link: GarminLink) => repository.postSynchroIndicatorsGarmin$(link);
  invokeSynchroLastIndicators = (patient: string) => repository.getSynchroLastIndicators$({ patient });
}

export const HealthSynchronizationUseCaseSingleton = {
  getInstanceHealthSynchronizationUseCase: once(() => new HealthSynchronizationUseCase()),
};

export const services = {
  healthSynchronizationInService: HealthSynchronizationUseCaseSingleton.getInstanceHealthSynchronizationUseCase,
};
