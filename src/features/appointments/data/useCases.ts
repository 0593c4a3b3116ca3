import { ask, get, post, put } from '@/core/endpoint';
import { once } from '@/core/once';
import { Constant } from '@/core/settings';
import {
  DtoToAppointmentsHistoryPayload,
  DtoToChangeOfAppointmentModalityPayload,
  DtoToConsultSessionDetailsPayload,
  DtoToDeleteAppointmentPayload,
  DtoToFileDocumentsPayload,
  DtoToUpcomingAppointmentsPayload,
  DtoToValidationConventionPayload,
  type GetUpcomingAppointmentsParams,
  type PostValidationConventionParams,
} from './records';

const omitMissing = true;

const upcoming = get(
  'agenda/citasVigentes',
  'canalOrigen codigoUsuario tipoIdentificacion numeroIdentificacion numeroPaciente codigoEmpresa desde hasta adicionaSolicitudes soloUsuarioSesion plataforma version aplicaNuevoControl codigoRastreo',
  DtoToUpcomingAppointmentsPayload,
  { omitMissing },
);

export const MyAppointmentsRepository = {
  getUpcomingAppointments$: (params: GetUpcomingAppointmentsParams) =>
    upcoming({ ...params, version: Constant.appVersion }),
  getAppointmentsHistory$: get(
    'agenda/historialCitas',
    'canalOrigen tipoIdentificacion numeroIdentificacion fechaInicio fechaFin plataforma version codigoRastreo',
    DtoToAppointmentsHistoryPayload,
    { omitMissing },
  ),
  deleteAppointment$: put('agenda/eliminarReserva', 'codigoReserva codigoRastreo', DtoToDeleteAppointmentPayload, {
    omitMissing,
  }),
  getFilesDocumentsData$: get('hc/archivos/documentos', 'secuenciaAtencion', DtoToFileDocumentsPayload),
  postChangeOfAppointmentModality$: post('agenda/cambiarModalidadCita', '', DtoToChangeOfAppointmentModalityPayload),
  getConsultSessionDetails$: get(
    'tratamientos/consultaDetalleSesion',
    'canalOrigen idPaciente secuenciaPlanTto numeroSesion codigoReserva',
    DtoToConsultSessionDetailsPayload,
    { omitMissing },
  ),
  postValidationConvention$: ask('comercial/validacionConvenio', 'codigoRastreo', DtoToValidationConventionPayload, {
    channel: false,
  }),
};
const from = MyAppointmentsRepository;

export class MyAppointmentsUseCase {
  invokeGetUpcomingAppointments = from.getUpcomingAppointments$;
  invokeGetUpcomingAppointmentsForHome = from.getUpcomingAppointments$;
  invokeGetAppointmentsHistory = from.getAppointmentsHistory$;
  invokeDeleteAppointment = (codigoReserva: number, codigoRastreo: string | null) =>
    from.deleteAppointment$(null, { codigoReserva, codigoRastreo });
  invokeGetFilesDocumentsData = (secuenciaAtencion: number) => from.getFilesDocumentsData$({ secuenciaAtencion });
  invokePostChangeOfAppointmentModality = (codigoReserva: number, codigoRastreo: string | null) =>
    from.postChangeOfAppointmentModality$({ codigoReserva, codigoRastreo });
  invokeGetConsultSessionDetails = from.getConsultSessionDetails$;
  invokePostValidationConvention = (body: PostValidationConventionParams, codigoRastreo: string) =>
    from.postValidationConvention$(body, { codigoRastreo });
}

export const MyAppointmentsUseCaseSingleton = {
  getInstanceMyAppointmentsUseCase: once(() => new MyAppointmentsUseCase()),
};

export const services = { myAppointmentsService: MyAppointmentsUseCaseSingleton.getInstanceMyAppointmentsUseCase };
