import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import { log } from '@/core/log';
import { appState } from '@/platform/appState';
import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';
import { initiateBiometricAuth } from './account/actions';
import { type Action, runner } from './kit';
import { persistence, restorable } from './persistence';
import { effects, type RootState, rootReducer, type Services } from './root';

export { ActionStatus } from './shapes';

export const AppStateActions = {
  foreground: 'rivuzur/appState/FOREGROUND',
  background: 'rivuzur/appState/BACKGROUND',
  reset: 'rivuzur/appState/RESET_STATE',
  inactive: 'rivuzur/appState/INACTIVE',
};

const reported = {
  active: AppStateActions.foreground,
  background: AppStateActions.background,
  inactive: AppStateActions.inactive,
};

/** Tells the store when the app comes to the front or leaves it. */
export const appStateMiddleware: Middleware<unknown, RootState> = ({ dispatch, getState }) => {
  let last = appState.current();
  appState.subscribe((state) => {
    if (state === last) return;
    last = state;
    log(`Dispatching app state action: ${reported[state]}`);
    dispatch({ type: reported[state] });
    const { biometricType } = getState().settings;
    if (state === 'active') dispatch(initiateBiometricAuth({ biometricType }));
  });
  return (next) => next;
};

export class State {
  constructor() {
    if (new.target === State) throw new Error("Abstract classes can't be instantiated.");
  }
  getState(): unknown {
    throw new Error("Method 'getState()' must be implemented.");
  }
  dispatch(_action: Action | { type: string }): unknown {
    throw new Error("Method 'dispatch()' must be implemented.");
  }
}

export class ReduxState extends State {
  readonly persistor;
  readonly store;

  constructor(services: Services, stores = { storage, secure }) {
    super();
    this.persistor = persistence(stores);
    this.store = createStore(
      restorable(rootReducer),
      applyMiddleware(runner(effects, services), appStateMiddleware, this.persistor.middleware),
    );
  }
  override getState = () => this.store.getState();
  override dispatch = (action: Action | { type: string }) => this.store.dispatch(action as Action);
  subscribe = (listener: () => void) => this.store.subscribe(listener);
}

/** The one store, for whoever is no screen. */
export let reduxState: ReduxState;

/** Opens the store, once at the start of the app. What the phone has kept is in it when `persistor.restore()` is done. */
export const openStore = (...args: ConstructorParameters<typeof ReduxState>) => {
  reduxState = new ReduxState(...args);
  return reduxState;
};
