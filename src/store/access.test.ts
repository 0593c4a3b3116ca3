import { AppStateActions, appStateMiddleware, ReduxState, State } from './access';
import { initiateBiometricAuth, SettingsBiometricType } from './account/actions';

test('coming back to the front asks for the biometric check, staying there asks for nothing', () => {
  const dispatch = jest.fn();
  const biometricType = SettingsBiometricType.None;
  appStateMiddleware({ dispatch, getState: () => ({ settings: { biometricType } }) as never });
  for (const state of ['visible', 'hidden', 'hidden', 'visible']) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state as DocumentVisibilityState);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  expect(dispatch.mock.calls.flat()).toEqual([
    { type: AppStateActions.background },
    { type: AppStateActions.foreground },
    initiateBiometricAuth({ biometricType }),
  ]);
});

test('the holder of the state has to be a real one', () => {
  expect(() => new State()).toThrow("Abstract classes can't be instantiated.");
  expect(Object.keys(new ReduxState({} as never).getState())).toHaveLength(55);
});
