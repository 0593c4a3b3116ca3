import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux';
import type { Action, Type } from './kit';
import type { RootState } from './root';

export const useSelector = useAnySelector.withTypes<RootState>();
/** To `await` a request gives its own result action, or null when nobody waits for it any more. */
export const useDispatch = useAnyDispatch as () => (action: Action) => Action | Promise<Action | null>;

/** Sends a request as the screen opens, and `again`. `data` is its own answer, never what an earlier visit has left. */
export const useAnswer = <P>(request: Action, success: Type<P>) => {
  const dispatch = useDispatch();
  const [data, setData] = useState<P | null>(null);
  const [trouble, setTrouble] = useState<string | null>(null);
  const again = async () => {
    setTrouble(null);
    const result = await dispatch(request);
    if (result?.type === success) setData(result.payload);
    else if (result) setTrouble(result.payload.error);
  };
  const begin = useEffectEvent(again);
  useEffect(() => {
    begin();
  }, []);
  return { data, loading: !data, trouble, again };
};
