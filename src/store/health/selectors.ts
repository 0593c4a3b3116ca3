import type { RootState } from '../root';

export const selectHealthSynchronization = (state: RootState) => state.healthSynchronization;
