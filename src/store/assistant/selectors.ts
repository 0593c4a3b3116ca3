import type { RootState } from '../root';

export const selectIntelligentScheduling = (state: RootState) => state.intelligentScheduling;
