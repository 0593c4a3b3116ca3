import { dataOf, mayHaveHappened } from '@/core/answer';
import { readLimit } from '@/core/http';
import type { Credentials } from './records';
import { SignInRepository } from './useCases';

/**
 * The account that these credentials open, or null, without signing anybody in. When the answer to a registration or an
 * activation was no success, only this tells whether it went through: another account may have the same document.
 * The patient has waited for that answer already, so this one gets no longer than a question.
 */
export const accountOf = (credentials: Credentials) =>
  SignInRepository.signIn$(credentials, readLimit)
    .then(dataOf)
    .catch((error) => {
      if (mayHaveHappened(error)) throw error;
      return null;
    });
