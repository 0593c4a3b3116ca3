import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux';
import type { Action } from './kit';
import type { RootState } from './root';

export const useSelector = useAnySelector.withTypes<RootState>();
/** For actions whose outcome nobody waits for; `request` is for the others. */
export const useDispatch = useAnyDispatch as () => (action: Action) => void;
