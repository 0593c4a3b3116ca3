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
  invokeGetUpcomingAppointments(args: GetUpcomingAppointmentsParams): Promise<Answer<UpcomingAppointment[] | null>>;
  invokeGetUpcomingAppointmentsForHome(
    args: GetUpcomingAppointmentsParams,
  ): Promise<Answer<UpcomingAppointment[] | null>>;
  invokeGetAppointmentsHistory(args: GetAppointmentsHistoryParams): Promise<Answer<AppointmentHistory[] | null>>;
  invokeDeleteAppointment(codigoReserva: number, codigoRastreo: string | null): Promise<Answer>;
  invokeGetFilesDocumentsData(secuenciaAtencion: number): Promise<Answer<FileDocumentData[] | null>>;
  invokePostChangeOfAppointmentModality(
    codigoReserva: number,
    codigoRastreo: string | null,
  ): Promise<Answer<ChangeOfAppointmentModality | null>>;
  invokeGetConsultSessionDetails(args: GetConsultSessionDetailsParams): Promise<Answer<ConsultSessionDetails | null>>;
  invokePostValidationConvention(
    args: PostValidationConventionParams,
    codigoRastreo: string,
  ): Promise<Answer<ValidationConvention>>;
}
