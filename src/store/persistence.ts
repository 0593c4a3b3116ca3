import type { Dispatch, Middleware, MiddlewareAPI, Reducer } from 'redux';
import { log } from '@/core/log';
import type { TextStore } from '@/platform/storage';
import { initialSettingsState, initialSignInState } from './account/reducer';
import { type Action, logoutType } from './kit';
import type { RootState } from './root';

type Persisted = Pick<RootState, 'signIn' | 'settings'>;

const key = 'root';
const restored = 'rivuzur/RESTORED';

/** What may only lie in secure storage. */
const secrets = ['identificacion', 'password', 'credentials', 'clave'] as const;

const split = ({ signIn, settings }: Persisted) => {
  const plain: Partial<Persisted['signIn']> = { ...signIn };
  for (const field of secrets) delete plain[field];
  const { credentials, clave, idUsuario } = signIn;
  // What was typed is kept only once the server has accepted it: until then no logout would reach it.
  const { identificacion, password } = signIn.isLoginOK === null ? initialSignInState : signIn;
  return { plain: { signIn: plain, settings }, secret: { identificacion, password, credentials, clave, idUsuario } };
};

/** A record of an older version may lack fields, or have some that are gone. */
const over = <S extends object>(initial: S, saved: object = {}): S => ({
  ...initial,
  ...Object.fromEntries(Object.entries(saved).filter(([field]) => field in initial)),
});

/** Without his own secrets a user has to sign in again: the phone has lost them, or was stopped between two writes. */
const joined = ({ signIn, settings }: Partial<Persisted>, secret: Partial<Persisted['signIn']>): Persisted =>
  signIn?.idUsuario !== undefined && signIn.idUsuario === secret.idUsuario
    ? {
        signIn: { ...over(initialSignInState, { ...signIn, ...secret }), status: 'idle', error: null, loading: false },
        settings: { ...over(initialSettingsState, settings), error: null },
      }
    : { signIn: initialSignInState, settings: initialSettingsState };

export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) =>
    state && action.type === restored ? { ...state, ...action.payload } : reducer(state, action);

/** The servers may give a user no `idUsuario`, but never no document. */
const userOf = ({ signIn }: Partial<Persisted>) => signIn?.idUsuario || signIn?.numeroIdentificacion || null;

const parse = (text: string | null) => {
  try {
    return Object(JSON.parse(text ?? '{}'));
  } catch {
    return {};
  }
};

const inTime = <T>(work: Promise<T>, limit = 5000) =>
  new Promise<T>((done, failed) => {
    const timer = setTimeout(() => failed(new Error('The storage does not answer')), limit);
    work.then(done, failed).finally(() => clearTimeout(timer));
  });
/** A storage that never answers, as key stores of some phones do, counts as one that fails. */
const withTimeout = (store: TextStore): TextStore => ({
  get: (key) => inTime(store.get(key)),
  set: (key, text) => inTime(store.set(key, text)),
  remove: (key) => inTime(store.remove(key)),
});

/** Keeps the user and his settings between runs. Storage that fails costs him a new sign-in, never the app. */
export const persistence = (stores: { storage: TextStore; secure: TextStore }) => {
  const [storage, secure] = [withTimeout(stores.storage), withTimeout(stores.secure)];
  let store: MiddlewareAPI<Dispatch, RootState>;
  let reduce: (action: unknown) => unknown;
  let paused = true; // until what was kept is back, and from a purge to the logout
  let work: Promise<unknown> = Promise.resolve();
  const written = new Map<TextStore, string>();

  const put = async (to: TextStore, record: object) => {
    const text = JSON.stringify(record);
    if (written.get(to) === text) return;
    written.delete(to);
    await to.set(key, text);
    written.set(to, text);
  };
  const save = () => {
    const saving = async () => {
      if (paused) return;
      const { plain, secret } = split(store.getState());
      await put(secure, secret);
      await put(storage, plain);
    };
    work = work.then(saving).catch(() => log('The user could not be kept'));
  };

  const read = (from: TextStore) => from.get(key).then(parse, () => ({}));

  const middleware: Middleware<unknown, RootState> = (api) => {
    store = api;
    return (next) => {
      reduce = next;
      return (action) => {
        const before = api.getState();
        const passed = next(action);
        const { signIn, settings } = api.getState();
        if ((action as Action).type === logoutType) paused = false;
        if (signIn !== before.signIn || settings !== before.settings) save();
        return passed;
      };
    };
  };

  return {
    middleware,
    restore: async () => {
      const plain = await read(storage);
      const secret = plain.signIn ? await read(secure) : {}; // nobody to look for at the first start
      reduce({ type: restored, payload: joined(plain, secret) });
      paused = false;
      // Another tab has logged out, or signed somebody in: saving here would undo it.
      stores.storage.restartOnChange?.(key, (text) => {
        const outdated = userOf(parse(text)) !== userOf(store.getState());
        if (outdated) paused = true;
        return outdated;
      });
    },
    /** Waits until the state of this moment is kept, but not long for a storage that doesn't answer. */
    flush: () => inTime(work, 2000).catch(() => undefined),
    /** Forgets what is kept, and keeps nothing more until the logout that must follow. */
    purge: async () => {
      paused = true;
      await work;
      written.clear();
      try {
        await Promise.all([secure.remove(key), storage.remove(key)]);
      } catch (error) {
        paused = false;
        save();
        throw error;
      }
    },
  };
};
