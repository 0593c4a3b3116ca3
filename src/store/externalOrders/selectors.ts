import type { RootState } from '../root';

export const selectExternalOrder = (state: RootState) => state.externalOrder;
