import type { Answer } from '@/core/answer';
import type {
  AppointmentHistory,
  ChangeOfAppointmentModality,
  ConsultSessionDetails,
  FileDocumentData,
  GetAppointmentsHistoryParams,
  GetConsultSessionDetailsParams,
  GetUpcomingAppointmentsParams,
  PostValidationConventionParams,
  UpcomingAppointment,
  ValidationConvention,
} from './records';

export interface MyAppointmentsUseCase {
  invokeGetUpcomingAppointments(asked: GetUpcomingAppointmentsParams): Promise<Answer<UpcomingAppointment[] | null>>;
  invokeGetUpcomingAppointmentsForHome(
    asked: GetUpcomingAppointmentsParams,
  ): Promise<Answer<UpcomingAppointment[] | null>>;
  invokeGetAppointmentsHistory(asked: GetAppointmentsHistoryParams): Promise<Answer<AppointmentHistory[] | null>>;
  invokeDeleteAppointment(codigoReserva: number, codigoRastreo: string | null): Promise<Answer>;
  invokeGetFilesDocumentsData(secuenciaAtencion: number): Promise<Answer<FileDocumentData[] | null>>;
  invokePostChangeOfAppointmentModality(
    codigoReserva: number,
    codigoRastreo: string | null,
  ): Promise<Answer<ChangeOfAppointmentModality | null>>;
  invokeGetConsultSessionDetails(asked: GetConsultSessionDetailsParams): Promise<Answer<ConsultSessionDetails | null>>;
  invokePostValidationConvention(
    asked: PostValidationConventionParams,
    codigoRastreo: string,
  ): Promise<Answer<ValidationConvention>>;
}
