import type { Answer } from '@/core/answer';
import type { DetailTreatmentPerformed, MedicalRecipeParams, Medicine } from '@/features/prescriptions/data/records';
import { act, creator, type Failure, failure, is, types } from '../kit';
import { pagedTypes } from '../orders/paged';

/** The medicines of one prescription, and the list of all prescriptions. */
export const MedicalRecipeActions = types('medicalRecipe', {
  InitiateMedicalRecipe: is<object>('INITIAL_MEDICAL_RECIPE'),
  MedicalRecipe: is<MedicalRecipeParams>(),
  MedicalRecipeSuccess: is<Answer<Medicine[] | null>>(),
  MedicalRecipeError: is<Failure>(),
  ResetErrorMessagePrescription: is<object>('RESET_ERROR_MESSAGE_PRESCRITION'),
  InitiateMedicalRecipeAppointment: is<object>(),
  ...pagedTypes,
});

export const InitiateMedicalRecipe = () => act(MedicalRecipeActions.InitiateMedicalRecipe, {});
export const GetMedicalRecipe = creator(MedicalRecipeActions.MedicalRecipe);
export const MedicalRecipeSuccess = creator(MedicalRecipeActions.MedicalRecipeSuccess);
export const MedicalRecipeFailure = failure(MedicalRecipeActions.MedicalRecipeError);
export const ResetErrorMessagePrescription = () => act(MedicalRecipeActions.ResetErrorMessagePrescription, {});

export const UpdateMedicalRecipeActions = types('updateMedicalRecipe', {
  InitiateUpdateMedicalRecipe: is<object>('INITIAL_UPDATE_MEDICAL_RECIPE'),
  UpdateMedicalRecipe: is<DetailTreatmentPerformed>(),
  UpdateMedicalRecipeSuccess: is<Answer<string | null>>(),
  UpdateMedicalRecipeError: is<Failure>(),
  ResetErrorMessage: is<object>('RESET_ERROR_MESSAGE_UPDATE_MEDICAL'),
});

export const InitiateUpdateMedicalRecipe = () => act(UpdateMedicalRecipeActions.InitiateUpdateMedicalRecipe, {});
export const UpdateMedicalRecipe = creator(UpdateMedicalRecipeActions.UpdateMedicalRecipe);
export const UpdateMedicalRecipeSuccess = creator(UpdateMedicalRecipeActions.UpdateMedicalRecipeSuccess);
export const UpdateMedicalRecipeFailure = failure(UpdateMedicalRecipeActions.UpdateMedicalRecipeError);
export const ResetErrorMessage = () => act(UpdateMedicalRecipeActions.ResetErrorMessage, {});
