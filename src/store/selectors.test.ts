import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type RootState, rootReducer } from './root';

const selectors = readdirSync(__dirname)
  .map((folder) => join(__dirname, folder, 'selectors.ts'))
  .filter((file) => existsSync(file))
  .flatMap((file) => Object.entries<(state: RootState) => unknown>(require(file)))
  .filter(([name]) => name.startsWith('select'));

test('no selector gives a new list or record when nothing that it reads has changed', () => {
  const state = rootReducer(undefined, { type: 'start', payload: null });
  const unstable = selectors.filter(([, select]) => select(state) !== select({ ...state })).map(([name]) => name);
  expect(selectors).not.toEqual([]);
  expect(unstable).toEqual([]);
});
