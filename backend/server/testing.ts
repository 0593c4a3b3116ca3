import { Constant } from '@/core/settings';
import { start } from './server';

/** A backend for the tests of one file, as new before each of them. The app's repositories and calls reach it. */
export const testBackend = () => {
  let backend: Awaited<ReturnType<typeof start>>;
  const control = (path: string, body?: unknown) =>
    fetch(`${backend.address}/_control/${path}`, { method: 'POST', body: JSON.stringify(body) });

  beforeAll(async () => {
    backend = await start({ delayMs: 0 });
    Constant.baseURI = backend.address;
    Constant.baseNewURI = `${backend.address}/digitales/v1`;
    Constant.baseNewTwoURI = `${backend.address}/reporteshistoriaclinica/`;
  });
  beforeEach(() => control('reset'));
  afterAll(() => backend.close());

  return {
    control,
    at: () => backend,
    ask: async (method: string, path: string, body?: unknown, headers?: Record<string, string>) => {
      const address = `${backend.address}/digitales/v1/${path}`;
      const answer = await fetch(address, { method, headers, body: JSON.stringify(body) });
      const text = await answer.text();
      return { status: answer.status, text, ...(text.startsWith('{') && JSON.parse(text)) };
    },
  };
};
