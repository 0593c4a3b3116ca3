import { links } from '@/platform/links';
import { openStore } from '@/store/access';
import { biometricLock } from './biometricLock';
import { logout } from './logout';
import { leaveWithoutLocation } from './useLocationPermission';

jest.mock('@/ui/dialogs/flash', () => ({ showDangerMsg: jest.fn() }));
jest.mock('./navigation', () => ({ startAgainAt: jest.fn() }));
const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['open once the lock is open', async () => {}, 1],
  ['stay closed when the session has ended beneath the lock', () => logout(), 0],
])("the phone's settings %s", async (_, meanwhile, times) => {
  openStore({} as never);
  biometricLock.covered = true;
  leaveWithoutLocation('blocked');
  await jest.advanceTimersByTimeAsync(5000);
  expect(openSettings).not.toHaveBeenCalled();
  await meanwhile();
  biometricLock.covered = false;
  await jest.advanceTimersByTimeAsync(5000);
  expect(openSettings).toHaveBeenCalledTimes(times);
});
