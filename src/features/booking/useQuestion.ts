import { useState } from 'react';

/** Null when the patient closes the question without an answer. */
type Reply = boolean | null;

/** A question in the middle of a chain of checks: `ask` waits until the dialog that shows `question` has answered it. */
export function useQuestion<Question extends object>() {
  const [question, setQuestion] = useState<(Question & { answer: (yes: Reply) => void }) | null>(null);
  const ask = (asked: Question) =>
    new Promise<Reply>((resolve) => {
      const answer = (yes: Reply) => {
        setQuestion(null);
        resolve(yes);
      };
      setQuestion({ ...asked, answer });
    });
  return { question, ask };
}
