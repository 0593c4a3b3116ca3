import type { RootState } from '../root';

export const selectHealthSynchronization = (state: RootState) => state.healthSynchronization;
export const selectCurrentIndicator = (state: RootState) => state.healthSynchronization.currentIndicator;
export const selectCurrentGoal = (state: RootState) => state.healthSynchronization.currentGoal;
