import { noConnection, RequestError } from '@/core/answer';
import { accountOf } from './calls';

afterEach(() => jest.useRealTimers());

test('who has waited for a lost answer waits no longer than 30 seconds more', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  globalThis.fetch = (_, init) => new Promise((_, fail) => init?.signal?.addEventListener('abort', fail));
  const account = accountOf({ identificacion: '0900000001', password: 'abc' });
  const failed = expect(account).rejects.toEqual(new RequestError(noConnection));
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await failed;
}, 2000);
