import type { Answer } from '@/core/answer';
import type {
  GarminLink,
  Goal,
  Indicators,
  LastIndicators,
  MonthlyIndicators,
  PatientIndicators,
  WeeklyIndicators,
} from './records';

export interface HealthSynchronizationUseCase {
  invokeIndicators(identificacionPaciente: string): Promise<Answer<Indicators[]>>;
  invokeWeeklyIndicators(
    idIndicador: number,
    identificacionPaciente: string,
    fecha: string,
  ): Promise<Answer<WeeklyIndicators>>;
  invokeMonthlyIndicators(
    idIndicador: number,
    identificacionPaciente: string,
    fecha: string,
  ): Promise<Answer<MonthlyIndicators>>;
  invokeIndicatorsGoals(idIndicador: number): Promise<Answer<Goal[]>>;
  invokeSpecificGoal(identificacionPaciente: string, idMetaIndicador: number): Promise<Answer<string | null>>;
  invokeSynchroIndicators(upload: PatientIndicators): Promise<Answer<string | null>>;
  invokeSynchroIndicatorsGarmin(link: GarminLink): Promise<Answer<string | null>>;
  invokeSynchroLastIndicators(identificacionPaciente: string): Promise<Answer<LastIndicators>>;
}
