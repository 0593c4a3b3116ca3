import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux';
import type { Action } from './kit';
import type { RootState } from './root';

export const useSelector = useAnySelector.withTypes<RootState>();
/** To `await` a request gives its own result action, or null when nobody waits for it any more. */
export const useDispatch = useAnyDispatch as () => (action: Action) => Action | Promise<Action | null>;
