import { pagedEffects, pagedList, pagedSlice } from '../orders/paged';
import { MedicalRecipeActions } from './actions';

const prescriptions = {
  actions: MedicalRecipeActions,
  start: MedicalRecipeActions.InitiateMedicalRecipeAppointment,
  tipoServicio: 'FARMACIA',
  error: 'medicalRecipeAppointmentError',
} as const;
export const { reducer: MedicalRecipeAppointmentReducer } = pagedSlice(prescriptions);
export const MedicalRecipeAppointment = pagedList(prescriptions, (state) => state.MedicalRecipeAppointment);
export const { initiate: InitiateMedicalRecipeAppointment, select: selectMedicalRecipeAppointment } =
  MedicalRecipeAppointment;
export const [
  getPendingTreatmentsByServicesEpic,
  getCompletedTreatmentsByServicesEpic,
  putDetailTreatmentPerformedEpic,
  getDetailExamEpic,
] = pagedEffects(MedicalRecipeActions, MedicalRecipeAppointment);
