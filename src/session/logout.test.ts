import { openStore } from '@/store/access';
import { signInSuccess } from '@/store/account/actions';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { logout } from './logout';
import { startAgainAt } from './navigation';

jest.mock('@/ui/dialogs/flash', () => ({ showDangerMsg: jest.fn() }));
jest.mock('./navigation', () => ({ startAgainAt: jest.fn() }));

test('whoever the phone cannot forget stays signed in, and is told so', async () => {
  const full = { get: async () => null, set: async () => {}, remove: () => Promise.reject(new Error('full')) };
  const { dispatch, getState } = openStore({} as never, { storage: full, secure: full });
  dispatch(signInSuccess({ nombre: 'Ana' } as never));
  await logout();
  expect(showDangerMsg).toHaveBeenCalledWith('No se pudo cerrar la sesión. Inténtalo de nuevo.');
  expect(getState().signIn.nombre).toBe('Ana');
  expect(startAgainAt).not.toHaveBeenCalled();
});
