import { useRef, useState } from 'react';
import { answerOf, CancelledError, errorMessage, isUpdateCode } from '@/core/answer';

type Failure = { error: string; updateCode: number | null };
type Options = {
  /** Shows the message of a failure in place of the dialog: `showDangerMsg`, for one. */
  onError?: (message: string) => void;
};

export type Task = ReturnType<typeof useTask>;

/**
 * Runs what a press starts, one at a time; `TaskStatus` shows its spinner and its failure. To word a failure yourself,
 * catch it and throw a `RequestError`.
 */
export function useTask() {
  const running = useRef(false); // state would come too late for a second press in the same tick
  const [busy, setBusy] = useState(false);
  const [failure, setFailure] = useState<Failure | null>(null);

  const run = async (work: () => Promise<unknown>, options?: Options) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    setFailure(null);
    await new Promise((resolve) => resolve(work())).catch((error: unknown) => {
      if (error instanceof CancelledError) return;
      const code = answerOf(error)?.code ?? 0;
      const updateCode = isUpdateCode(code) ? code : null;
      if (options?.onError && !updateCode) options.onError(errorMessage(error));
      else setFailure({ error: errorMessage(error), updateCode });
    });
    running.current = false;
    setBusy(false);
  };

  return {
    run,
    busy,
    error: failure?.error ?? null,
    /** 203 or 205 when the servers asked for a newer app. */
    updateCode: failure?.updateCode ?? null,
    /** Shows a message of the screen's own the way a failure is shown. */
    fail: (error: string) => setFailure({ error, updateCode: null }),
    dismiss: () => setFailure(null),
  };
}
