import { data, effect } from '../kit';
import { asPatientList, unanswered } from '../shapes';
import * as to from './actions';

const { ChoosePatientActions, ComercialActions, ChooseSpecialityActions, PendingAppointmentActions } = to;
const { TreatmentActions, ReserveActions, CentersActions, scheduleActions } = to;
const { ChooseDoctorActions, DayAvailableActions, HorariosMedicosActions, DoctorActions } = to;

// All but reservations are read for a patient, a choice or a day that may have changed since.
const newest = { newest: true };

export const choosePatientEpic = effect(
  ChoosePatientActions.ChoosePatient,
  (patient, { choosePatientService }, { versionControl }) =>
    choosePatientService.invokeChoosePatient(patient, versionControl.codigoRastreo),
  asPatientList(to.choosePatientSuccess),
  to.choosePatientFailure,
  newest,
);
export const ComercialConventionEpic = effect(
  ComercialActions.convention,
  (asked, { comercialInService }, { signIn }) =>
    comercialInService.invokeConvention(
      asked.numeroIdentificacion,
      asked.tipoIdentificacion,
      asked.codigoEmpresa,
      asked.tipoCredito,
      asked.esOnline,
      asked.excluyeNinguno,
      asked.codigoRastreo,
      signIn.tipoFlujo,
    ),
  data(to.ComercialConventionSuccess),
  to.ComercialConventionError,
  newest,
);

const validation = (asked: to.ConventionValidateQuery) =>
  [
    asked.codigoEmpresa,
    asked.esValidacionLink,
    asked.codigoConvenio,
    asked.tipoModalidad,
    asked.codigoServicio,
    asked.codigoPrestacion,
    asked.codigoRastreo,
  ] as const;
export const ComercialConventionValidateEpic = effect(
  ComercialActions.conventionValidate,
  (asked, { comercialInService }) => comercialInService.invokeConventionValidate(...validation(asked)),
  data(to.ComercialConventionValidateSuccess),
  to.ComercialConventionValidateError,
  newest,
);
export const ComercialConventionBySpecialtyValidateEpic = effect(
  ComercialActions.ComercialConventionBySpecialtyValidate,
  (asked, { comercialInService }) => comercialInService.invokeConventionBySpecialtyValidate(...validation(asked)),
  data(to.ComercialConventionBySpecialtyValidateSuccess),
  to.ComercialConventionBySpecialtyValidateError,
  newest,
);
export const ComercialValidationDateEpic = effect(
  ComercialActions.ComercialValidationDate,
  ({ fechaSeleccionada, idCliente, idPaciente, estaPagada, codigoRastreo }, { comercialInService }) =>
    comercialInService.invokeValidateDate(fechaSeleccionada, idCliente, idPaciente, estaPagada, codigoRastreo),
  data(to.ComercialValidationDateSuccess),
  to.ComercialValidationDateError,
  newest,
);

export const ChooseSpecialityEpic = effect(
  ChooseSpecialityActions.ChooseSpeciality,
  (asked, { chooseSpecialityService }) => chooseSpecialityService.invokeChooseSpeciality(asked),
  asPatientList(to.chooseSpecialitySuccess),
  to.chooseSpecialityFailure,
  newest,
);
export const PendingAppointmentEpic = effect(
  PendingAppointmentActions.PendingAppointment,
  (asked, { pendingAppointmentService }) => pendingAppointmentService.invokePendingAppointment(asked),
  asPatientList(to.pendingAppointmentSuccess),
  to.pendingAppointmentFailure,
  newest,
);
export const TreatmentCompatibleTreatmentEpic = effect(
  TreatmentActions.compatibleTreatment,
  (asked, { treatmentInService }) =>
    treatmentInService.invokeCompatibleTreatment(
      asked.codigoEmpresa,
      asked.idPaciente,
      asked.codigoPrestacion,
      asked.codigoServicio,
      asked.codigoConvenio,
      undefined,
      asked.esOdonto,
    ),
  data(to.TreatmentCompatibleTreatmentSuccess),
  to.TreatmentCompatibleTreatmentError,
  newest,
);

export const ReserveEpic = effect(
  ReserveActions.Reserve,
  (asked, { reserveService }) => reserveService.invokeReserve(asked),
  asPatientList(to.reserveSuccess),
  to.reserveFailure,
);
export const CentersEpic = effect(
  CentersActions.Centers,
  (asked, { centersService }, { versionControl, signIn, familyGroup }) =>
    centersService.invokeCenters(
      asked,
      versionControl.codigoRastreo,
      signIn.tipoFlujo,
      familyGroup.updateSelectFamiliar.numeroPaciente,
    ),
  asPatientList(to.centersSuccess),
  to.centersFailure,
  newest,
);
export const PostPriceEpic = effect(
  ReserveActions.PostPrice,
  ({ params, body }, { reserveService }, { signIn }) =>
    reserveService.invokePostPrice({ ...params, tipoFlujo: signIn.tipoFlujo }, body),
  data(to.postPriceSuccess),
  unanswered(to.postPriceFailure),
  newest,
);
export const PostPriceListEpic = effect(
  ReserveActions.PostPriceList,
  ({ params, body }, { reserveService }) => reserveService.invokePostPriceList(params, body),
  to.postPriceListSuccess,
  unanswered(to.postPriceListFailure),
  newest,
);
export const PostValidationReserveEpic = effect(
  ReserveActions.PostValidationReserve,
  ({ params, body }, { reserveService }) => reserveService.invokeValidationReserve(params, body),
  to.postValidationReserveSuccess,
  unanswered(to.postValidationReserveFailure),
  newest,
);
export const PostReserveEpic = effect(
  ReserveActions.PostReserve,
  ({ params, body }, { reserveService }, { signIn }) =>
    reserveService.invokePostReserve(params, body, signIn.tipoFlujo),
  to.postReserveSuccess,
  unanswered(to.postReserveFailure),
  { whole: true },
);
export const PostReservePriceEpic = effect(
  ReserveActions.PostReservePrice,
  ({ params, body }, { reserveService }, { signIn }) =>
    reserveService.invokePostReservePrice(params, body, signIn.tipoFlujo),
  to.postReservePriceSuccess,
  to.postReservePriceFailure,
  { whole: true },
);
export const DeleteAppointmentsEpic = effect(
  ReserveActions.DeleteAppointments,
  ({ codigosReserva }, { reserveService }, { versionControl, signIn }) =>
    reserveService.invokeDeleteAppointments(codigosReserva, versionControl.codigoRastreo ?? '', signIn.tipoFlujo),
  ({ message }) => to.deleteAppointmentsSuccess(message),
  to.deleteAppointmentsFailure,
);

export const SchedulingCitiesEpic = effect(
  scheduleActions.cities,
  ({ codigoEmpresa, idPaciente, excluyeVirtual, codigoRastreo }, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeCities(codigoEmpresa, idPaciente, excluyeVirtual, codigoRastreo, signIn.tipoFlujo),
  data(to.SchedulingCitiesSuccess),
  to.SchedulingCitiesError,
  newest,
);
export const SchedulingListSpecialtiesEpic = effect(
  scheduleActions.specialtiesList,
  ({ codigoEmpresa, modalidad, codigoRastreo }, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeListSpecialities(codigoEmpresa, modalidad, codigoRastreo, signIn.tipoFlujo),
  data(to.SchedulingSpecialitiesListSuccess),
  to.SchedulingSpecialitiesListError,
  newest,
);
export const SchedulingSpecialtiesEpic = effect(
  scheduleActions.specialties,
  ({ codigoEmpresa, modalidad, codigoRastreo }, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeSpecialities(codigoEmpresa, modalidad, codigoRastreo, signIn.tipoFlujo),
  data(to.SchedulingSpecialitiesSuccess),
  to.SchedulingSpecialitiesError,
  newest,
);
export const SchedulingListMedicalCenterEpic = effect(
  scheduleActions.medicalCenterList,
  ({ codigoEmpresa, codigoCiudad, idPaciente, codigoRastreo }, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeListMedicalCenters(
      codigoEmpresa,
      codigoCiudad,
      idPaciente,
      codigoRastreo,
      signIn.tipoFlujo,
    ),
  data(to.SchedulingMedicalCenterListSuccess),
  to.SchedulingMedicalCenterListError,
  newest,
);
export const SchedulingMedicalCenterEpic = effect(
  scheduleActions.medicalCenter,
  (asked, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeMedicalCenters(
      asked.codigoEmpresa,
      asked.codigoPais,
      asked.codigoProvincia,
      asked.codigoCiudad,
      asked.codigoEspecialidad,
      asked.mostrarSucursalPrioritaria,
      asked.idPaciente,
      asked.codigoRastreo,
      signIn.tipoFlujo,
    ),
  data(to.SchedulingMedicalCenterSuccess),
  to.SchedulingMedicalCenterError,
  newest,
);

export const ChooseDoctorEpic = effect(
  ChooseDoctorActions.ChooseDoctor,
  (asked, { chooseDoctorService }) => chooseDoctorService.invokeChooseDoctor(asked),
  asPatientList(to.chooseDoctorSuccess),
  to.chooseDoctorFailure,
  newest,
);
export const DayAvailableEpic = effect(
  DayAvailableActions.DayAvailable,
  (asked, { dayAvailableService }) => dayAvailableService.invokeDayAvailable(asked),
  asPatientList(to.dayAvailableSuccess),
  to.dayAvailableFailure,
  newest,
);
export const HorariosMedicosEpic = effect(
  HorariosMedicosActions.HorariosMedicos,
  (asked, { horariosMedicosService }, { versionControl, signIn }) =>
    horariosMedicosService.invokeHorariosMedicos(asked, versionControl.codigoRastreo ?? '', signIn.tipoFlujo),
  asPatientList(to.horariosMedicosSuccess),
  to.horariosMedicosFailure,
  newest,
);
export const GetAvailableDateDoctorEpic = effect(
  DoctorActions.GetAvailableDateDoctor,
  (asked, { doctorService }, { signIn }) => doctorService.invokeAvailableDateDoctor(asked, signIn.tipoFlujo),
  ({ data }) => to.getAvailableDateDoctorSuccess(data ?? []),
  to.getAvailableDateDoctorError,
  newest,
);

export const effects = [
  choosePatientEpic,
  ComercialConventionEpic,
  ComercialConventionValidateEpic,
  ComercialConventionBySpecialtyValidateEpic,
  ComercialValidationDateEpic,
  ChooseSpecialityEpic,
  PendingAppointmentEpic,
  TreatmentCompatibleTreatmentEpic,
  ReserveEpic,
  CentersEpic,
  PostPriceEpic,
  PostPriceListEpic,
  PostValidationReserveEpic,
  PostReserveEpic,
  PostReservePriceEpic,
  DeleteAppointmentsEpic,
  SchedulingCitiesEpic,
  SchedulingListSpecialtiesEpic,
  SchedulingSpecialtiesEpic,
  SchedulingListMedicalCenterEpic,
  SchedulingMedicalCenterEpic,
  ChooseDoctorEpic,
  DayAvailableEpic,
  HorariosMedicosEpic,
  GetAvailableDateDoctorEpic,
];
