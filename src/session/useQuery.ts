import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { answerOf, CancelledError, errorMessage, isUpdateCode } from '@/core/answer';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { onAppReturn } from './onAppReturn';

type Options = {
  /** Nothing is loaded until it is true. */
  enabled?: boolean;
  /** Loads again whenever the screen comes back into view, also with an app that was away for a minute. */
  refetchOnFocus?: boolean;
  /** A reload that fails shows no banner. */
  quiet?: boolean;
};
type State<T> = { id: string; data?: T; error?: string; updateCode?: number; refreshing?: boolean };

export type Query<T> = ReturnType<typeof useQuery<T>>;

/**
 * Reads something for a screen, and again when `key` changes. `key` lists what the data belong to: the patient, the
 * filter, the record. What was loaded for another key is never returned, and only the newest load counts.
 *
 * `data` is undefined until it is there; null is data. A reload keeps the data, and tells its failure in a banner.
 */
export function useQuery<T>(key: unknown[], load: () => Promise<T>, options: Options = {}) {
  const { enabled = true, refetchOnFocus = false, quiet = false } = options;
  const id = JSON.stringify(key);
  const navigation = useContext(NavigationContext);
  const [stored, setStored] = useState<State<T>>({ id });
  const latest = useRef<object>(null);
  const state: State<T> = stored.id === id && enabled ? stored : { id };

  const fetchData = async (refreshing: boolean) => {
    const attempt = {};
    latest.current = attempt;
    setStored((now) => ({ id, data: now.id === id ? now.data : undefined, refreshing }));
    const outcome = await load().then(
      (data) => ({ data }),
      (failure: unknown) => ({ failure }),
    );
    if (latest.current !== attempt) return;
    if ('data' in outcome) return setStored({ id, data: outcome.data });
    if (outcome.failure instanceof CancelledError) return;

    const error = errorMessage(outcome.failure);
    const code = answerOf(outcome.failure)?.code;
    if (isUpdateCode(code)) return setStored({ id, error, updateCode: code });
    if (state.data === undefined) return setStored({ id, error });
    setStored((now) => ({ id, data: now.data }));
    if (!quiet && (navigation?.isFocused() ?? true)) showDangerMsg(error);
  };

  // A handler may hold `refetch` across a write: it must load what the screen shows by then.
  const newest = useRef(fetchData);
  useEffect(() => {
    newest.current = fetchData;
  });
  const refetch = () => newest.current(false);

  // A focus that comes with a load, as the screen opens or its key changes, is no return.
  const away = useRef(false);
  const start = useEffectEvent(() => {
    away.current = refetchOnFocus && !navigation?.isFocused();
    fetchData(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key is the reason to load
  useEffect(() => {
    if (enabled) start();
    return () => {
      latest.current = null;
    };
  }, [id, enabled]);

  useEffect(() => {
    if (!refetchOnFocus || !enabled || !navigation) return;
    if (!navigation.isFocused()) away.current = true;
    const subscriptions = [
      navigation.addListener('blur', () => {
        away.current = true;
      }),
      navigation.addListener('focus', () => away.current && start()),
      onAppReturn(() => navigation.isFocused() && start()),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation, refetchOnFocus, enabled]);

  return {
    data: state.data,
    loading: enabled && state.data === undefined && !state.error,
    error: state.error ?? null,
    /** 203 or 205 when the servers asked for a newer app. */
    updateCode: state.updateCode ?? null,
    refetch,
    /** For a pull on a list: `refreshing` is true while it runs. */
    refresh: () => newest.current(true),
    refreshing: !!state.refreshing,
  };
}
