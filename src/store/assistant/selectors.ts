import type { RootState } from '../root';

export const selectIntelligentScheduling = (state: RootState) => state.intelligentScheduling;
export const selectKYU = (state: RootState) => state.kyu;
