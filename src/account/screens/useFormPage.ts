import { useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { Trouble, words } from '@/core/answer';
import { useDispatch } from '@/store/hooks';
import type { Action, Type } from '@/store/kit';
import { useHalboForm } from '@/ui/inputs/form';

/** Sends a request and gives the payload of its success. Anything else fails, with the words that the patient should read. */
export const useAsk = () => {
  const dispatch = useDispatch();
  return async <P>(request: Action, success: Type<P>): Promise<P> => {
    const result = await dispatch(request);
    // Without a result nobody waits for it any more, and there is nothing to say.
    if (result?.type !== success) throw new Trouble(result?.payload.error ?? '');
    return result.payload;
  };
};

/**
 * A form and the page around it: the spinner lasts as long as what was sent, and the words of a failure are said once.
 * `run` does the same for whatever else the page sends.
 */
export function useFormPage<V extends FieldValues>(defaultValues: V, send: (values: V) => Promise<unknown>) {
  const [missing, setMissing] = useState<string[]>([]);
  const [message, setMessage] = useState('');
  const [loading, setLoading] = useState(false);
  const running = useRef(false);

  const run = async (work: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setLoading(true);
    try {
      await work();
    } catch (trouble) {
      setMessage(trouble instanceof Trouble ? trouble.message : words(trouble));
    }
    running.current = false;
    setLoading(false);
  };
  const form = useHalboForm(defaultValues, (values) => run(() => send(values)), setMissing);
  const page = {
    loading,
    missing,
    onMissingSeen: () => setMissing([]),
    message,
    onMessageSeen: () => setMessage(''),
  };
  return { form, page, run };
}
