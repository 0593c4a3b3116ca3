import type { Asked } from '@/booking/data/records';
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
  (asked, { comercialInService }, { signIn }) =>
    comercialInService.invokeConvention({ ...asked, tipoFlujo: signIn.tipoFlujo }),
  data(to.ComercialConventionSuccess),
  to.ComercialConventionError,
  newest,
);
export const ComercialConventionValidateEpic = effect(
  ComercialActions.conventionValidate,
  (asked, { comercialInService }) => comercialInService.invokeConventionValidate(asked),
  data(to.ComercialConventionValidateSuccess),
  to.ComercialConventionValidateError,
  newest,
);
export const ComercialConventionBySpecialtyValidateEpic = effect(
  ComercialActions.ComercialConventionBySpecialtyValidate,
  (asked, { comercialInService }) => comercialInService.invokeConventionBySpecialtyValidate(asked),
  data(to.ComercialConventionBySpecialtyValidateSuccess),
  to.ComercialConventionBySpecialtyValidateError,
  newest,
);
export const ComercialValidationDateEpic = effect(
  ComercialActions.ComercialValidationDate,
  (asked, { comercialInService }) => comercialInService.invokeValidateDate(asked),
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
  (asked, { treatmentInService }) => treatmentInService.invokeCompatibleTreatment(asked),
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
  (asked, { centersService }, { versionControl, signIn, familyGroup }) =>
    centersService.invokeCenters({
      ...asked,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
      idPaciente: familyGroup.updateSelectFamiliar.numeroPaciente,
    }),
  asPatientList(to.centersSuccess),
  to.centersFailure,
  newest,
);

/** A request for a price or a reservation names the way by which the patient has come to it. */
const onItsWay = ({ params, body }: Asked, { signIn }: RootState): Asked => ({
  params: { ...params, tipoFlujo: signIn.tipoFlujo },
  body,
});
export const PostPriceEpic = effect(
  ReserveActions.PostPrice,
  (asked, { reserveService }, state) => reserveService.invokePostPrice(onItsWay(asked, state)),
  data(to.postPriceSuccess),
  unanswered(to.postPriceFailure),
  newest,
);
export const PostPriceListEpic = effect(
  ReserveActions.PostPriceList,
  (asked, { reserveService }) => reserveService.invokePostPriceList(asked),
  to.postPriceListSuccess,
  unanswered(to.postPriceListFailure),
  newest,
);
export const PostValidationReserveEpic = effect(
  ReserveActions.PostValidationReserve,
  (asked, { reserveService }) => reserveService.invokeValidationReserve(asked),
  to.postValidationReserveSuccess,
  unanswered(to.postValidationReserveFailure),
  newest,
);
export const PostReserveEpic = effect(
  ReserveActions.PostReserve,
  (asked, { reserveService }, state) => reserveService.invokePostReserve(onItsWay(asked, state)),
  to.postReserveSuccess,
  unanswered(to.postReserveFailure),
  { whole: true },
);
export const PostReservePriceEpic = effect(
  ReserveActions.PostReservePrice,
  (asked, { reserveService }, state) => reserveService.invokePostReservePrice(onItsWay(asked, state)),
  to.postReservePriceSuccess,
  to.postReservePriceFailure,
  { whole: true },
);
export const DeleteAppointmentsEpic = effect(
  ReserveActions.DeleteAppointments,
  (asked, { reserveService }, { versionControl, signIn }) =>
    reserveService.invokeDeleteAppointments({
      ...asked,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
    }),
  ({ message }) => to.deleteAppointmentsSuccess(message),
  to.deleteAppointmentsFailure,
);

export const SchedulingCitiesEpic = effect(
  scheduleActions.cities,
  (asked, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeCities({ ...asked, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingCitiesSuccess),
  to.SchedulingCitiesError,
  newest,
);
export const SchedulingListSpecialtiesEpic = effect(
  scheduleActions.specialtiesList,
  (asked, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeListSpecialities({ ...asked, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingSpecialitiesListSuccess),
  to.SchedulingSpecialitiesListError,
  newest,
);
export const SchedulingSpecialtiesEpic = effect(
  scheduleActions.specialties,
  (asked, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeSpecialities({ ...asked, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingSpecialitiesSuccess),
  to.SchedulingSpecialitiesError,
  newest,
);
export const SchedulingListMedicalCenterEpic = effect(
  scheduleActions.medicalCenterList,
  (asked, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeListMedicalCenters({ ...asked, tipoFlujo: signIn.tipoFlujo }),
  data(to.SchedulingMedicalCenterListSuccess),
  to.SchedulingMedicalCenterListError,
  newest,
);
export const SchedulingMedicalCenterEpic = effect(
  scheduleActions.medicalCenter,
  (asked, { schedulingInService }, { signIn }) =>
    schedulingInService.invokeMedicalCenters({ ...asked, tipoFlujo: signIn.tipoFlujo }),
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
    horariosMedicosService.invokeHorariosMedicos({
      ...asked,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
    }),
  asPatientList(to.horariosMedicosSuccess),
  to.horariosMedicosFailure,
  newest,
);
export const GetAvailableDateDoctorEpic = effect(
  DoctorActions.GetAvailableDateDoctor,
  (asked, { doctorService }, { signIn }) =>
    doctorService.invokeAvailableDateDoctor({ ...asked, tipoFlujo: signIn.tipoFlujo }),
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
