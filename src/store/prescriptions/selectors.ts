import type { RootState } from '../root';

export const selectMedicalRecipe = (state: RootState) => state.medicalRecipe;
