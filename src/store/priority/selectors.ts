import type { RootState } from '../root';

export const selectKYU = (state: RootState) => state.kyu;
