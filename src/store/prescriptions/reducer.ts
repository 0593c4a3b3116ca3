import type { Answer } from '@/core/answer';
import type { Medicine } from '@/features/prescriptions/data/records';
import { reducer, reset } from '../kit';
import { noError, notLoading } from '../shapes';
import { MedicalRecipeActions, UpdateMedicalRecipeActions } from './actions';

export const initialMedicalRecipeState = { ...notLoading, recipe: null as Answer<Medicine[] | null> | null };
export const MedicalRecipeReducer = reducer(
  initialMedicalRecipeState,
  MedicalRecipeActions,
  { InitiateMedicalRecipe: reset, ResetErrorMessagePrescription: noError },
  { MedicalRecipe: { data: 'recipe' } },
);

export const initialUpdateMedicalRecipeState = { ...notLoading, Udapterecipe: null as Answer<string | null> | null };
export const UdapteMedicalRecipeReducer = reducer(
  initialUpdateMedicalRecipeState,
  UpdateMedicalRecipeActions,
  {
    InitiateUpdateMedicalRecipe: reset,
    UpdateMedicalRecipeError: (_, { error }) => ({ status: 'error', loading: false, error: error ?? 'ERROR' }),
    ResetErrorMessage: noError,
  },
  { UpdateMedicalRecipe: { data: 'Udapterecipe' } },
);
