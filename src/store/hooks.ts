import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux';
import type { ReduxState } from './access';
import type { RootState } from './root';

export const useSelector = useAnySelector.withTypes<RootState>();
/** Dispatching a request gives a promise of its own result. */
export const useDispatch = useAnyDispatch.withTypes<ReduxState['store']['dispatch']>();
