import { effect } from '../kit';
import * as to from './actions';
import {
  getCompletedTreatmentsByServicesEpic,
  getDetailExamEpic,
  getPendingTreatmentsByServicesEpic,
  putDetailTreatmentPerformedEpic,
} from './list';

export const medicalRecipeEpic = effect(
  to.MedicalRecipeActions.MedicalRecipe,
  (args, { medicalRecipeService }) => medicalRecipeService.invokeMedicalrecipe(args),
  to.MedicalRecipeSuccess,
  to.MedicalRecipeFailure,
  { newest: true },
);
export const UpdateMedicalRecipeEpic = effect(
  to.UpdateMedicalRecipeActions.UpdateMedicalRecipe,
  (done, { UpdatemedicalRecipeService }) => UpdatemedicalRecipeService.invokeUpdateMedicalrecipe(done),
  to.UpdateMedicalRecipeSuccess,
  to.UpdateMedicalRecipeFailure,
);

export const effects = [
  medicalRecipeEpic,
  UpdateMedicalRecipeEpic,
  getPendingTreatmentsByServicesEpic,
  getCompletedTreatmentsByServicesEpic,
  putDetailTreatmentPerformedEpic,
  getDetailExamEpic,
];
