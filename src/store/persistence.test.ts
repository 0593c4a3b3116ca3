import type { TextStore } from '@/platform/storage';
import { ReduxState } from './access';
import { SetTipoBiometria, saveTipoFlujo, signIn, signInFailure, signInSave, signInSuccess } from './account/actions';
import { initialSettingsState, initialSignInState } from './account/reducer';
import { logoutType } from './kit';

const phone = () => {
  const texts = new Map<string, string>();
  const store = {
    get: async (key: string) => texts.get(key) ?? null,
    set: async (key: string, text: string) => void texts.set(key, text),
    remove: async (key: string) => void texts.delete(key),
  } satisfies TextStore;
  return { texts, ...store };
};
const settled = () => new Promise((done) => setTimeout(done));
const run = async (stores: { storage: TextStore; secure: TextStore }) => {
  const app = new ReduxState({} as never, stores);
  await app.persistor.restore();
  return app;
};

const form = { identificacion: '0900000001', password: '2b0255575f79' };
const ana = { ...initialSignInState, idUsuario: '7', nombre: 'Ana', clave: 'c1av3', codigoActivacion: null };
const signedIn = async (stores: { storage: TextStore; secure: TextStore }) => {
  const app = await run(stores);
  app.dispatch(signInSuccess(ana));
  app.dispatch(signInSave(form));
  app.dispatch(SetTipoBiometria('Face ID'));
  await settled();
  return app;
};

test('a user who has signed in is still there at the next start, and nobody else was kept', async () => {
  const stores = { storage: phone(), secure: phone() };
  const before = (await signedIn(stores)).getState();
  const after = (await run(stores)).getState();
  expect(after.signIn).toEqual({ ...before.signIn, status: 'idle' });
  expect(after.settings).toEqual(before.settings);
  expect(Object.keys(JSON.parse(stores.storage.texts.get('root')!))).toEqual(['signIn', 'settings']);
});

test('credentials lie in secure storage only', async () => {
  const stores = { storage: phone(), secure: phone() };
  const app = await signedIn(stores);
  app.dispatch(signIn(form));
  await settled();
  const plain = stores.storage.texts.get('root')!;
  for (const secret of [form.identificacion, form.password, 'c1av3']) {
    expect(plain).not.toContain(secret);
    expect(stores.secure.texts.get('root')).toContain(secret);
  }
});

test.each([
  ['is under way', [], false],
  ['has let the user in', [signInSuccess({ codigoActivacion: null } as never)], true],
  ['has found an account that awaits its code', [signInSuccess({ codigoActivacion: 123456 } as never)], true],
])('credentials are kept only once accepted: a sign-in that %s', async (_, answer, kept) => {
  const stores = { storage: phone(), secure: phone() };
  const app = new ReduxState({ signInService: { invokeSignIn: () => new Promise(() => {}) } } as never, stores);
  await app.persistor.restore();
  for (const action of [signIn(form), ...answer]) app.dispatch(action);
  await settled();
  const secrets = stores.secure.texts.get('root')!;
  expect([secrets.includes(form.identificacion), secrets.includes(form.password)]).toEqual([kept, kept]);
});

test('an old warning does not open by itself after a restart', async () => {
  const stores = { storage: phone(), secure: phone() };
  (await run(stores)).dispatch(signInFailure('Clave incorrecta'));
  await settled();
  expect((await run(stores)).getState().signIn).toMatchObject({ status: 'idle', error: null, loading: false });
});

test('nothing is written between the purge and the logout, and nothing of the user after it', async () => {
  const stores = { storage: phone(), secure: phone() };
  const app = await signedIn(stores);
  app.dispatch(saveTipoFlujo('perfil/migrupo'));
  await app.persistor.purge();
  app.dispatch(saveTipoFlujo('agenda/demanda'));
  await settled();
  expect([stores.storage.texts.size, stores.secure.texts.size]).toEqual([0, 0]);

  app.dispatch({ type: logoutType });
  await settled();
  const { signIn, settings } = (await run(stores)).getState();
  expect({ signIn, settings }).toEqual({ signIn: initialSignInState, settings: initialSettingsState });
});

test.each(['7', null])(
  'with idUsuario %p a tab starts again when another logs out, not when it saves',
  async (idUsuario) => {
    const restartOnChange = jest.fn();
    const stores = { storage: { ...phone(), restartOnChange }, secure: phone() };
    const app = await run(stores);
    app.dispatch(signInSuccess({ ...ana, idUsuario, numeroIdentificacion: form.identificacion } as never));
    await settled();
    const [, outdated] = restartOnChange.mock.calls[0];
    expect(outdated(stores.storage.texts.get('root'))).toBe(false);
    expect(outdated(null)).toBe(true);
  },
);

test('a logout that cannot purge leaves the user signed in, at the next start too', async () => {
  const stores = { storage: phone(), secure: phone() };
  const app = await signedIn(stores);
  stores.storage.remove = () => Promise.reject(new Error('full'));
  await expect(app.persistor.purge()).rejects.toThrow('full');
  await settled();
  expect((await run(stores)).getState().signIn).toMatchObject({ nombre: 'Ana', clave: 'c1av3' });
});

test.each<[string, string | null, string | null, object]>([
  ['nothing', null, null, { isLoginOK: null }],
  ['what cannot be read', '{"signIn":', null, { isLoginOK: null }],
  ['a user without a name', '{"signIn":{"isLoginOK":true}}', null, { isLoginOK: null }],
  ['a user without his secrets', '{"signIn":{"idUsuario":"7","isLoginOK":true}}', null, { isLoginOK: null }],
  [
    'one user with the secrets of another',
    '{"signIn":{"idUsuario":"7","isLoginOK":true}}',
    '{"idUsuario":"8","clave":"c1av3"}',
    { isLoginOK: null, clave: '' },
  ],
  [
    'an older record, with fields that are gone and without newer ones',
    '{"signIn":{"idUsuario":"7","isLoginOK":true,"cuenta":1}}',
    '{"idUsuario":"7","clave":"c1av3"}',
    { ...initialSignInState, idUsuario: '7', isLoginOK: true, clave: 'c1av3' },
  ],
])('the app starts with %s', async (_, plain, secret, signIn) => {
  const stores = { storage: phone(), secure: phone() };
  if (plain) stores.storage.texts.set('root', plain);
  if (secret) stores.secure.texts.set('root', secret);
  const state = (await run(stores)).getState().signIn;
  expect(state).toMatchObject(signIn);
  expect(Object.keys(state)).toEqual(Object.keys(initialSignInState));
});

test('a phone whose storage fails still lets the user in', async () => {
  const fails = () => Promise.reject(new Error('full'));
  const broken = { get: fails, set: fails, remove: fails };
  const app = await signedIn({ storage: broken, secure: broken });
  expect(app.getState().signIn.nombre).toBe('Ana');
});

test('a storage that never answers stops neither the start, nor the sign-in, nor whoever wants to leave', async () => {
  jest.useFakeTimers();
  const silent = () => new Promise<never>(() => {});
  const app = new ReduxState({} as never, { storage: phone(), secure: { get: silent, set: silent, remove: silent } });
  const start = app.persistor.restore();
  await jest.advanceTimersByTimeAsync(5000);
  await start;
  app.dispatch(signInSuccess(ana));
  const entering = app.persistor.flush();
  await jest.advanceTimersByTimeAsync(2000);
  await entering;
  const leaving = expect(app.persistor.purge()).rejects.toThrow('not answer');
  await jest.advanceTimersByTimeAsync(15000);
  await leaving;
  jest.useRealTimers();
});
