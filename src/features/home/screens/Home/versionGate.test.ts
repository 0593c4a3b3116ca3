import { logout } from '@/session/logout';
import { navigation, startAgainAt } from '@/session/navigation';
import { openStore } from '@/store/access';
import { setShowUpdateAppScreen } from '@/store/account/actions';
import { checkVersion, passVersionGate } from './versionGate';

jest.mock('@/session/logout', () => ({ logout: jest.fn() }));
jest.mock('@/session/navigation', () => ({ navigation: { navigate: jest.fn() }, startAgainAt: jest.fn() }));

const check = (loginActivo: string, esVersionCorrecta: string) => {
  const { getState, dispatch } = openStore({} as never);
  jest.mocked(navigation.navigate).mockImplementation(() => {
    dispatch(setShowUpdateAppScreen(false)); // as the page does
  });
  passVersionGate({ loginActivo, esVersionCorrecta });
  return {
    over: jest.mocked(navigation.navigate).mock.calls.flat(),
    alone: jest.mocked(startAgainAt).mock.calls.flat(),
    page: getState().configurations.params?.codigoPantalla,
    left: jest.mocked(logout).mock.calls.length,
  };
};

test.each([
  ['S', 'S', { over: [], alone: [], page: undefined, left: 0 }],
  ['S', 'N', { over: ['NewVersion'], alone: [], page: 13, left: 0 }],
  ['N', 'N', { over: [], alone: ['NewVersion'], page: 14, left: 0 }],
  ['N', 'S', { over: [], alone: [], page: undefined, left: 1 }],
])('sign-in valid: %s, app up to date: %s', (login, version, done) => {
  expect(check(login, version)).toEqual(done);
});

test('a home beneath another screen announces no newer app, and still ends a session', () => {
  openStore({} as never);
  passVersionGate({ loginActivo: 'S', esVersionCorrecta: 'N' }, true);
  expect(navigation.navigate).not.toHaveBeenCalled();
  passVersionGate({ loginActivo: 'N', esVersionCorrecta: 'N' }, true);
  expect(startAgainAt).toHaveBeenCalledWith('NewVersion');
});

test('who has left the home before the answer stays where he is', async () => {
  let left = false;
  const invokeGetVersionControl = async () => {
    left = true;
    return { code: 200, success: true, message: '', data: { loginActivo: 'S', esVersionCorrecta: 'N' } };
  };
  openStore({ signInService: { invokeGetVersionControl } } as never);
  await checkVersion('0900000001', () => left);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('a newer app is announced at every second check', () => {
  check('S', 'N');
  const announced = [2, 3].map(() => {
    passVersionGate({ loginActivo: 'S', esVersionCorrecta: 'N' });
    return jest.mocked(navigation.navigate).mock.calls.length;
  });
  expect(announced).toEqual([1, 2]);
});
