import type { RootState } from '../root';

export const selectFamilyGroup = (state: RootState) => state.familyGroup;
export const selectFamiliars = (state: RootState) => state.familyGroup.familiarList;
export const selectFilterPacienceState = (state: RootState) => state.filterPacience;
