import { data, effect } from '../kit';
import * as to from './actions';
import { GetTherapyTreatmentsEpic } from './multipleTherapies';

const { MyTreatmentsActions } = to;

export const MyTreatmentsEpic = effect(
  MyTreatmentsActions.MyTreatments,
  (idPaciente, { myTreatmentsInService }) => myTreatmentsInService.invokeMyTreatments(idPaciente),
  to.MyTreatmentsSuccess,
  to.MyTreatmentsError,
  { newest: true },
);
export const MyTreatmentsPendingEpic = effect(
  MyTreatmentsActions.MyTreatmentsPending,
  ({ IdUsuario, idFilter, startDate, endDate }, { myTreatmentsInService }) =>
    myTreatmentsInService.invokeMyTreatmentsPending(IdUsuario, idFilter, startDate, endDate),
  to.MyTreatmentsPendingSuccess,
  to.MyTreatmentsPendingError,
  { newest: true, update: to.updateShowModalUpdateApp },
);
export const MyTreatmentsDoneEpic = effect(
  MyTreatmentsActions.MyTreatmentsDone,
  ({ IdUsuario, idFilter, startDate, endDate }, { myTreatmentsInService }) =>
    myTreatmentsInService.invokeMyTreatmentsDone(IdUsuario, idFilter, startDate, endDate),
  to.MyTreatmentsDoneSuccess,
  to.MyTreatmentsDoneError,
  { newest: true, update: to.updateShowModalUpdateApp },
);
export const MyTreatmentsPendingForHomeEpic = effect(
  MyTreatmentsActions.MyTreatmentsPendingForHome,
  (idPaciente, { myTreatmentsInService }) => myTreatmentsInService.invokeMyTreatmentsPendingForHome(idPaciente),
  ({ data }) => to.MyTreatmentsPendingSuccessForHome(data?.items ?? []),
  to.MyTreatmentsPendingErrorForHome,
  { newest: true },
);
export const MyTreatmentDetailsByIdEpic = effect(
  MyTreatmentsActions.MyTreatmentDetailsById,
  (codigoTratamiento, { myTreatmentsInService }, { versionControl, signIn }) =>
    myTreatmentsInService.invokeMyTreatmentDetailsById(
      codigoTratamiento,
      versionControl.codigoRastreo ?? '',
      signIn.tipoFlujo,
    ),
  data(to.MyTreatmentDetailsByIdSuccess),
  to.MyTreatmentDetailsByIdError,
  { newest: true },
);
export const MyTreatmentCompatibleTreatmentEpic = effect(
  MyTreatmentsActions.MytreatmentcompatibleTreatment,
  (args, { myTreatmentsInService }, { versionControl, signIn }) =>
    myTreatmentsInService.invokeMyTreatmentCompatibleTreatment(
      args.codigoEmpresa,
      args.idPaciente,
      args.codigoPrestacion,
      args.codigoServicio,
      args.codigoConvenio,
      args.idPacienteFiltrar,
      args.esOdonto,
      versionControl.codigoRastreo ?? '',
      signIn.tipoFlujo ?? '',
    ),
  data(to.MytreatmentCompatibleTreatmentSuccess),
  to.MytreatmentCompatibleTreatmentError,
  { newest: true, cancelledBy: [MyTreatmentsActions.MytreatmentCompatibleTreatmentClear] },
);
export const MyTreatmentServiceValuationEpic = effect(
  MyTreatmentsActions.MyTreatmentServiceValuation,
  ({ idTratamiento, body }, { myTreatmentsInService }) =>
    myTreatmentsInService.invokeMyTreatmentServiceValuation(idTratamiento, body),
  data(to.MyTreatmentServiceValuationSuccess),
  to.MyTreatmentServiceValuationError,
  { newest: true },
);
export const PutMyTreatmentServiceValuationEpic = effect(
  MyTreatmentsActions.PutMyTreatmentServiceValuation,
  ({ idTratamiento, body }, { myTreatmentsInService }) =>
    myTreatmentsInService.invokePutMyTreatmentServiceValuation(idTratamiento, body),
  data(to.PutMyTreatmentServiceValuationSuccess),
  to.PutMyTreatmentServiceValuationError,
);
export const MyTreatmentDetailsAsPerformedEpic = effect(
  MyTreatmentsActions.MyTreatmentDetailsAsPerformed,
  ({ origenTransaccion, body }, { myTreatmentsInService }) =>
    myTreatmentsInService.invokePutMyTreatmentDetailsAsPerformed(origenTransaccion, body),
  to.MyTreatmentDetailsAsPerformedSuccess,
  to.MyTreatmentDetailsAsPerformedError,
);

export const effects = [
  MyTreatmentsEpic,
  MyTreatmentsPendingEpic,
  MyTreatmentsDoneEpic,
  MyTreatmentsPendingForHomeEpic,
  MyTreatmentDetailsByIdEpic,
  MyTreatmentCompatibleTreatmentEpic,
  MyTreatmentServiceValuationEpic,
  PutMyTreatmentServiceValuationEpic,
  MyTreatmentDetailsAsPerformedEpic,
  GetTherapyTreatmentsEpic,
];
