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
} from '@/features/appointments/data/records';
import type { DeliveryPreviousPreparation } from '@/features/delivery/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';
import type { UpdateNotice } from '../updateNotice';

export type AppointmentsTab = 'UPCOMING' | 'HISTORY';

/** What every question for the upcoming appointments begins with. */
export const UpcomingAppointmentsParams = {
  codigoEmpresa: 1,
  /** Laboratory requests at home stand in the same list. */
  adicionaSolicitudes: 'S',
  soloUsuarioSesion: null,
  aplicaNuevoControl: true,
};

export const MyAppointmentsActions = types('myAppointments', {
  InitiateMyAppointments: is<{ currentActiveTab: AppointmentsTab }>(),
  UpdateSelectedTab: is<{ selectedTab: AppointmentsTab }>(),
  GetUpcomingAppointments: is<GetUpcomingAppointmentsParams>(),
  GetUpcomingAppointmentsSuccess: is<UpcomingAppointment[] | null>(),
  GetUpcomingAppointmentsError: is<Failure>(),
  GetUpcomingAppointmentsForHome: is<GetUpcomingAppointmentsParams, UpcomingAppointment[] | null>(),
  GetUpcomingAppointmentsSuccessForHome: is<UpcomingAppointment[] | null>(),
  GetUpcomingAppointmentsErrorForHome: is<Failure>(),
  GetAppointmentsHistory: is<GetAppointmentsHistoryParams>(),
  GetAppointmentsHistorySuccess: is<AppointmentHistory[] | null>(),
  GetAppointmentsHistoryError: is<Failure>(),
  DeleteAppointment: is<{ codigoReserva: number; codigoRastreo: string | null }>(),
  DeleteAppointmentSuccess: is<{ message: string }>(),
  DeleteAppointmentError: is<Failure>(),
  UpdateIdPacienteFiltrar: is<{ idPacienteFiltrar: number | null }>(),
  InitiateViewPDF: is<unknown>(),
  InitiateRescheduleMedicalAppointment: is<unknown>(),
  InitiateRateMedicalAppointment: is<unknown>(),
  ChangeMedicalAppointmentDate: is<unknown>(),
  GetDeliveryPreviousPreparation: is<{ codigoSolicitud: number }>(),
  GetDeliveryPreviousPreparationSuccess: is<DeliveryPreviousPreparation[] | null>(),
  GetDeliveryPreviousPreparationError: is<Failure>(),
  ResetDeliveryPreviousPreparation: is<object>(),
  PostChangeOfAppointmentModality: is<{ codigoReserva: number; codigoRastreo: string | null }>(),
  PostChangeOfAppointmentModalitySuccess: is<ChangeOfAppointmentModality | null>(),
  PostChangeOfAppointmentModalityError: is<Failure>(),
  changeOfAppointmentModalityClear: is<null>(),
  GetFileDocumentData: is<{ secuenciaAtencion: number }>(),
  GetFileDocumentDataSuccess: is<FileDocumentData[] | null>(),
  GetFileDocumentDataError: is<Failure>(),
  SelectUpcomingAppointment: is<Partial<UpcomingAppointment>>('SELECT_UPCOMING_APPOINTMENTS'),
  SelectAppointmentHistory: is<Partial<AppointmentHistory>>(),
  GetConsultSessionDetails: is<GetConsultSessionDetailsParams>(),
  GetConsultSessionDetailsSuccess: is<ConsultSessionDetails | null>(),
  GetConsultSessionDetailsError: is<Failure>(),
  PostValidationConvention: is<PostValidationConventionParams>(),
  PostValidationConventionSuccess: is<ValidationConvention | null>(),
  PostValidationConventionError: is<Failure>(),
  UpdatePregnacyControlAnswer: is<{ answer: string | boolean | null }>(),
  ResetErrorMessage: is<object>(),
  SaveTypeAppointment: is<string | null>(),
  validationConventionClear: is<object>(),
  GetUpcomingAppointmentsClear: is<UpcomingAppointment[]>(),
  SetAppointmentsHistory: is<Partial<AppointmentHistory> | null>(),
  UpdateShowModalUpdateApp: is<UpdateNotice>(),
});
const T = MyAppointmentsActions;

export const initiateMyAppointments = named(T.InitiateMyAppointments, 'currentActiveTab');
export const updateSelectedTab = named(T.UpdateSelectedTab, 'selectedTab');
export const updateIdPacienteFiltrar = named(T.UpdateIdPacienteFiltrar, 'idPacienteFiltrar');

export const getUpcomingAppointments = creator(T.GetUpcomingAppointments);
export const getUpcomingAppointmentsSuccess = creator(T.GetUpcomingAppointmentsSuccess);
export const getUpcomingAppointmentsFailure = failure(T.GetUpcomingAppointmentsError);
export const GetUpcomingAppointmentsClear = () => act(T.GetUpcomingAppointmentsClear, []);
export const getUpcomingAppointmentsForHome = creator(T.GetUpcomingAppointmentsForHome);
export const getUpcomingAppointmentsSuccessForHome = creator(T.GetUpcomingAppointmentsSuccessForHome);
export const getUpcomingAppointmentsFailureForHome = failure(T.GetUpcomingAppointmentsErrorForHome);
export const getAppointmentsHistory = creator(T.GetAppointmentsHistory);
export const getAppointmentsHistorySuccess = creator(T.GetAppointmentsHistorySuccess);
export const getAppointmentsHistoryFailure = failure(T.GetAppointmentsHistoryError);

/** The appointment that the user acts on. Choosing an upcoming one forgets the past one, and the other way round. */
export const selectUpcomingAppointment = creator(T.SelectUpcomingAppointment);
export const selectAppointmentHistory = creator(T.SelectAppointmentHistory);
/** Chooses a past appointment and leaves the upcoming one as it is. */
export const SetAppointmentsHistory = creator(T.SetAppointmentsHistory);

export const deleteAppointment = named(T.DeleteAppointment, 'codigoReserva', 'codigoRastreo');
export const deleteAppointmentSuccess = named(T.DeleteAppointmentSuccess, 'message');
export const deleteAppointmentFailure = failure(T.DeleteAppointmentError);
export const postChangeOfAppointmentModality = named(
  T.PostChangeOfAppointmentModality,
  'codigoReserva',
  'codigoRastreo',
);
export const postChangeOfAppointmentModalitySuccess = creator(T.PostChangeOfAppointmentModalitySuccess);
export const postChangeOfAppointmentModalityFailure = failure(T.PostChangeOfAppointmentModalityError);
export const ChangeOfAppointmentModalityClear = () => act(T.changeOfAppointmentModalityClear, null);

export const getDeliveryPreviousPreparation = named(T.GetDeliveryPreviousPreparation, 'codigoSolicitud');
export const getDeliveryPreviousPreparationSuccess = creator(T.GetDeliveryPreviousPreparationSuccess);
export const getDeliveryPreviousPreparationFailure = failure(T.GetDeliveryPreviousPreparationError);
export const resetDeliveryPreviousPreparation = () => act(T.ResetDeliveryPreviousPreparation, {});
export const getFileDocumentData = named(T.GetFileDocumentData, 'secuenciaAtencion');
export const getFileDocumentDataSuccess = creator(T.GetFileDocumentDataSuccess);
export const getFileDocumentDataFailure = failure(T.GetFileDocumentDataError);
export const getConsultSessionDetails = creator(T.GetConsultSessionDetails);
export const getConsultSessionDetailsSuccess = creator(T.GetConsultSessionDetailsSuccess);
export const getConsultSessionDetailsFailure = failure(T.GetConsultSessionDetailsError);

export const postValidationConvention = creator(T.PostValidationConvention);
export const postValidationConventionSuccess = creator(T.PostValidationConventionSuccess);
export const postValidationConventionFailure = failure(T.PostValidationConventionError);
export const validationConventionClear = () => act(T.validationConventionClear, {});
export const updatePregnacyControlAnswer = named(T.UpdatePregnacyControlAnswer, 'answer');

export const saveTypeAppointment = creator(T.SaveTypeAppointment);
export const resetErrorMessage = () => act(T.ResetErrorMessage, {});
export const updateShowModalUpdateApp = named(T.UpdateShowModalUpdateApp, 'showModal', 'isVersionUpdate');

export const initiateViewPDF = creator(T.InitiateViewPDF);
export const initiateRescheduleMedicalAppointment = creator(T.InitiateRescheduleMedicalAppointment);
export const initiateRateMedicalAppointment = creator(T.InitiateRateMedicalAppointment);
export const changeMedicalAppointmentDate = creator(T.ChangeMedicalAppointmentDate);
