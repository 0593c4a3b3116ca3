import type { WriteRequest } from '@/features/booking/data/records';
import { data, effect } from '../kit';
import type { RootState } from '../root';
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
    choosePatientService.invokeChoosePatient({ ...patient, codigoRastreo: versionControl.codigoRastreo }),
  asPatientList(to.choosePatientSuccess),
  to.choosePatientFailure,
  newest,
);
export const ComercialConventionEpic = effect(
  ComercialActions.convention,
  (args, { comercialInService }, { signIn }) =>
    comercialInService.invokeConvention({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.ComercialConventionSuccess),
  to.ComercialConventionError,
  newest,
);
export const ComercialConventionValidateEpic = effect(
  ComercialActions.conventionValidate,
  (args, { comercialInService }) => comercialInService.invokeConventionValidate(args),
  data(to.ComercialConventionValidateSuccess),
  to.ComercialConventionValidateError,
  newest,
);
export const ComercialConventionBySpecialtyValidateEpic = effect(
  ComercialActions.ComercialConventionBySpecialtyValidate,
  (args, { comercialInService }) => comercialInService.invokeConventionBySpecialtyValidate(args),
  data(to.ComercialConventionBySpecialtyValidateSuccess),
  to.ComercialConventionBySpecialtyValidateError,
  newest,
);
export const ComercialValidationDateEpic = effect(
  ComercialActions.ComercialValidationDate,
  (args, { comercialInService }) => comercialInService.invokeValidateDate(args),
  data(to.ComercialValidationDateSuccess),
  to.ComercialValidationDateError,
  newest,
);

export const ChooseSpecialityEpic = effect(
  ChooseSpecialityActions.ChooseSpeciality,
  (args, { chooseSpecialityService }) => chooseSpecialityService.invokeChooseSpeciality(args),
  asPatientList(to.chooseSpecialitySuccess),
  to.chooseSpecialityFailure,
  newest,
);
export const PendingAppointmentEpic = effect(
  PendingAppointmentActions.PendingAppointment,
  (args, { pendingAppointmentService }) => pendingAppointmentService.invokePendingAppointment(args),
  asPatientList(to.pendingAppointmentSuccess),
  to.pendingAppointmentFailure,
  newest,
);
export const TreatmentCompatibleTreatmentEpic = effect(
  TreatmentActions.compatibleTreatment,
  (args, { treatmentInService }) => treatmentInService.invokeCompatibleTreatment(args),
  data(to.TreatmentCompatibleTreatmentSuccess),
  to.TreatmentCompatibleTreatmentError,
  newest,
);

export const ReserveEpic = effect(
  ReserveActions.Reserve,
  (_, { reserveService }) => reserveService.invokeReserve(),
  asPatientList(to.reserveSuccess),
  to.reserveFailure,
);
export const CentersEpic = effect(
  CentersActions.Centers,
  (args, { centersService }, { versionControl, signIn, familyGroup }) =>
    centersService.invokeCenters({
      ...args,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
      idPaciente: familyGroup.updateSelectFamiliar.numeroPaciente,
    }),
  asPatientList(to.centersSuccess),
  to.centersFailure,
  newest,
);

/** A request for a price or a reservation names the way by which the patient has come to it. */
const withFlow = ({ params, body }: WriteRequest, { signIn }: RootState): WriteRequest => ({
  params: { ...params, tipoFlujo: signIn.tipoFlujo },
  body,
});
export const PostPriceEpic = effect(
  ReserveActions.PostPrice,
  (args, { reserveService }, state) => reserveService.invokePostPrice(withFlow(args, state)),
  data(to.postPriceSuccess),
  unanswered(to.postPriceFailure),
  newest,
);
export const PostPriceListEpic = effect(
  ReserveActions.PostPriceList,
  (args, { reserveService }) => reserveService.invokePostPriceList(args),
  to.postPriceListSuccess,
  unanswered(to.postPriceListFailure),
  newest,
);
export const PostValidationReserveEpic = effect(
  ReserveActions.PostValidationReserve,
  (args, { reserveService }) => reserveService.invokeValidationReserve(args),
  to.postValidationReserveSuccess,
  unanswered(to.postValidationReserveFailure),
  newest,
);
export const PostReserveEpic = effect(
  ReserveActions.PostReserve,
  (args, { reserveService }, state) => reserveService.invokePostReserve(withFlow(args, state)),
  to.postReserveSuccess,
  unanswered(to.postReserveFailure),
  { whole: true },
);
export const PostReservePriceEpic = effect(
  ReserveActions.PostReservePrice,
  (args, { reserveService }, state) => reserveService.invokePostReservePrice(withFlow(args, state)),
  to.postReservePriceSuccess,
  to.postReservePriceFailure,
  { whole: true },
);
export const DeleteAppointmentsEpic = effect(
  ReserveActions.DeleteAppointments,
  (args, { reserveService }, { versionControl, signIn }) =>
    reserveService.invokeDeleteAppointments({
      ...args,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
    }),
  ({ message }) => to.deleteAppointmentsSuccess(message),
  to.deleteAppointmentsFailure,
);

export const SchedulingCitiesEpic = effect(
  scheduleActions.cities,
  (args, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeCities({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingCitiesSuccess),
  to.SchedulingCitiesError,
  newest,
);
export const SchedulingListSpecialtiesEpic = effect(
  scheduleActions.specialtiesList,
  (args, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeListSpecialities({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingSpecialitiesListSuccess),
  to.SchedulingSpecialitiesListError,
  newest,
);
export const SchedulingSpecialtiesEpic = effect(
  scheduleActions.specialties,
  (args, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeSpecialities({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingSpecialitiesSuccess),
  to.SchedulingSpecialitiesError,
  newest,
);
export const SchedulingListMedicalCenterEpic = effect(
  scheduleActions.medicalCenterList,
  (args, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeListMedicalCenters({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingMedicalCenterListSuccess),
  to.SchedulingMedicalCenterListError,
  newest,
);
export const SchedulingMedicalCenterEpic = effect(
  scheduleActions.medicalCenter,
  (args, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeMedicalCenters({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingMedicalCenterSuccess),
  to.SchedulingMedicalCenterError,
  newest,
);

export const ChooseDoctorEpic = effect(
  ChooseDoctorActions.ChooseDoctor,
  (args, { chooseDoctorService }) => chooseDoctorService.invokeChooseDoctor(args),
  asPatientList(to.chooseDoctorSuccess),
  to.chooseDoctorFailure,
  newest,
);
export const DayAvailableEpic = effect(
  DayAvailableActions.DayAvailable,
  (args, { dayAvailableService }) => dayAvailableService.invokeDayAvailable(args),
  asPatientList(to.dayAvailableSuccess),
  to.dayAvailableFailure,
  newest,
);
export const HorariosMedicosEpic = effect(
  HorariosMedicosActions.HorariosMedicos,
  (args, { horariosMedicosService }, { versionControl, signIn }) =>
    horariosMedicosService.invokeHorariosMedicos({
      ...args,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
    }),
  asPatientList(to.horariosMedicosSuccess),
  to.horariosMedicosFailure,
  newest,
);
export const GetAvailableDateDoctorEpic = effect(
  DoctorActions.GetAvailableDateDoctor,
  (args, { doctorService }, { signIn }) =>
    doctorService.invokeAvailableDateDoctor({ ...args, tipoFlujo: signIn.tipoFlujo }),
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
