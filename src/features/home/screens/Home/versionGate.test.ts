import { logout } from '@/session/logout';
import { navigation, startAgainAt } from '@/session/navigation';
import { openStore } from '@/store/access';
import { setShowUpdateAppScreen } from '@/store/account/actions';
import { checkVersion, passVersionGate } from './versionGate';

jest.mock('@/session/logout', () => ({ logout: jest.fn() }));
jest.mock('@/session/navigation', () => ({
  navigation: { navigate: jest.fn(), getRootState: jest.fn() },
  startAgainAt: jest.fn(),
}));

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

test.each([
  ['S', 'N', 'RiVuzur', 0],
  ['N', 'N', 'RiVuzur', 0],
  ['N', 'S', 'RiVuzur', 0],
  // A tab of the bar takes the home's place: nothing would end the session any more.
  ['N', 'S', 'Appointment', 1],
])(
  'the answer %s, %s comes above another screen, with %s at the root',
  async (loginActivo, esVersionCorrecta, name, ends) => {
    let left = false;
    jest.mocked(navigation.getRootState).mockReturnValue({ routes: [{ name }] } as never);
    const invokeGetVersionControl = async () => {
      left = true;
      return { code: 200, success: true, message: '', data: { loginActivo, esVersionCorrecta } };
    };
    openStore({ signInService: { invokeGetVersionControl } } as never);
    await checkVersion('0900000001', () => left);
    for (const leave of [navigation.navigate, startAgainAt]) expect(leave).not.toHaveBeenCalled();
    expect(logout).toHaveBeenCalledTimes(ends);
  },
);

test('a newer app is announced at every second check', async () => {
  const data = { loginActivo: 'S', esVersionCorrecta: 'N' };
  const invokeGetVersionControl = async () => ({ code: 200, success: true, message: '', data });
  const { dispatch } = openStore({ signInService: { invokeGetVersionControl } } as never);
  jest.mocked(navigation.navigate).mockImplementation(() => {
    dispatch(setShowUpdateAppScreen(false)); // as the page does
  });
  const announced = [];
  for (const _ of [1, 2, 3]) {
    await checkVersion('0900000001', () => false);
    announced.push(jest.mocked(navigation.navigate).mock.calls.length);
  }
  expect(announced).toEqual([1, 1, 2]);
});
