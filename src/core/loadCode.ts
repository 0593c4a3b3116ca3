import { noConnection, RequestError } from './answer';

/** For an `import()` inside a query or a task: code that can't be fetched is a lost connection. */
export const loadCode = <T>(code: Promise<T>) =>
  code.catch((): never => {
    throw new RequestError(noConnection);
  });
