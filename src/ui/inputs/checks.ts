import { useState } from 'react';

/** What keeps a form from being sent, and the field in which it is mended: null where there is none. */
export type Problem<F extends string> = readonly [field: F | null, message: string];

/** The checks that have failed, in their order. A check that passes has no message. */
export const failed = <F extends string>(checks: (readonly [F | null, string | false])[]) =>
  checks.filter((check): check is Problem<F> => !!check[1]);

/** What is told: a message that stands for several fields comes once. */
export const messagesOf = (problems: Problem<string>[]) => [...new Set(problems.map(([, message]) => message))];

/**
 * For a form that keeps its own values; `problems` are those that it has now. `pass` is asked before sending, and hands
 * what has failed to `onMissing`. From then on those fields are `invalid`, each until it is mended.
 */
export function useChecks<F extends string>(problems: Problem<F>[], onMissing: (messages: string[]) => void) {
  const [marked, setMarked] = useState<(F | null)[]>([]);
  const failing = problems.map(([field]) => field);
  return {
    pass: () => {
      setMarked(failing);
      if (problems.length) onMissing(messagesOf(problems));
      return !problems.length;
    },
    invalid: (field: F) => marked.includes(field) && failing.includes(field),
  };
}
