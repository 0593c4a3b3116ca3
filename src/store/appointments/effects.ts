import { data, effect } from '../kit';
import * as to from './actions';

const { MyAppointmentsActions } = to;

export const getUpcomingAppointmentsEpic = effect(
  MyAppointmentsActions.GetUpcomingAppointments,
  (args, { myAppointmentsService }) => myAppointmentsService.invokeGetUpcomingAppointments(args),
  data(to.getUpcomingAppointmentsSuccess),
  to.getUpcomingAppointmentsFailure,
  { newest: true, cancelledBy: [MyAppointmentsActions.InitiateMyAppointments], update: to.updateShowModalUpdateApp },
);
export const getUpcomingAppointmentsForHomeEpic = effect(
  MyAppointmentsActions.GetUpcomingAppointmentsForHome,
  (args, { myAppointmentsService }) => myAppointmentsService.invokeGetUpcomingAppointmentsForHome(args),
  data(to.getUpcomingAppointmentsSuccessForHome),
  to.getUpcomingAppointmentsFailureForHome,
  { newest: true, update: 'ignore' },
);
export const getAppointmentsHistoryEpic = effect(
  MyAppointmentsActions.GetAppointmentsHistory,
  (args, { myAppointmentsService }) => myAppointmentsService.invokeGetAppointmentsHistory(args),
  data(to.getAppointmentsHistorySuccess),
  to.getAppointmentsHistoryFailure,
  { newest: true, cancelledBy: [MyAppointmentsActions.InitiateMyAppointments] },
);
export const deleteAppointmentEpic = effect(
  MyAppointmentsActions.DeleteAppointment,
  ({ codigoReserva, codigoRastreo }, { myAppointmentsService }) =>
    myAppointmentsService.invokeDeleteAppointment(codigoReserva, codigoRastreo),
  ({ message }) => to.deleteAppointmentSuccess(message),
  to.deleteAppointmentFailure,
);
export const postChangeOfAppointmentModalityEpic = effect(
  MyAppointmentsActions.PostChangeOfAppointmentModality,
  ({ codigoReserva, codigoRastreo }, { myAppointmentsService }) =>
    myAppointmentsService.invokePostChangeOfAppointmentModality(codigoReserva, codigoRastreo),
  data(to.postChangeOfAppointmentModalitySuccess),
  to.postChangeOfAppointmentModalityFailure,
);
export const getDeliveryPreviousPreparationEpic = effect(
  MyAppointmentsActions.GetDeliveryPreviousPreparation,
  ({ codigoSolicitud }, { deliveryService }) => deliveryService.invokeDeliveryPreviousPreparation(codigoSolicitud),
  data(to.getDeliveryPreviousPreparationSuccess),
  to.getDeliveryPreviousPreparationFailure,
  { newest: true },
);
export const getFileDocumentDataEpic = effect(
  MyAppointmentsActions.GetFileDocumentData,
  ({ secuenciaAtencion }, { myAppointmentsService }) =>
    myAppointmentsService.invokeGetFilesDocumentsData(secuenciaAtencion),
  data(to.getFileDocumentDataSuccess),
  to.getFileDocumentDataFailure,
  { newest: true },
);
export const getConsultSessionDetailsEpic = effect(
  MyAppointmentsActions.GetConsultSessionDetails,
  (args, { myAppointmentsService }) => myAppointmentsService.invokeGetConsultSessionDetails(args),
  data(to.getConsultSessionDetailsSuccess),
  to.getConsultSessionDetailsFailure,
  { newest: true },
);
export const postValidationConventionEpic = effect(
  MyAppointmentsActions.PostValidationConvention,
  (args, { myAppointmentsService }, { versionControl }) =>
    myAppointmentsService.invokePostValidationConvention(args, versionControl.codigoRastreo ?? ''),
  data(to.postValidationConventionSuccess),
  to.postValidationConventionFailure,
  { newest: true },
);

export const effects = [
  getUpcomingAppointmentsEpic,
  getUpcomingAppointmentsForHomeEpic,
  getAppointmentsHistoryEpic,
  deleteAppointmentEpic,
  postChangeOfAppointmentModalityEpic,
  getDeliveryPreviousPreparationEpic,
  getFileDocumentDataEpic,
  getConsultSessionDetailsEpic,
  postValidationConventionEpic,
];
