import { fakePhone } from '../fakePhone';
import type { Permission, Permissions } from './';

const stateOf = async (permission: Permission): Promise<PermissionState> => {
  // An event is handed over as a file.
  if (permission === 'calendar') return 'granted';
  try {
    const name = (permission === 'location' ? 'geolocation' : 'camera') as PermissionName;
    return (await navigator.permissions.query({ name })).state;
  } catch {
    return 'prompt';
  }
};

// A browser asks at the first use. Only a refusal counts: a missing fix or camera is told by whoever needs it.
const askLocation = () =>
  new Promise<boolean>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      (error) => resolve(error.code !== error.PERMISSION_DENIED),
      { timeout: 1, maximumAge: Number.POSITIVE_INFINITY },
    ),
  );

const askCamera = async () => {
  try {
    for (const track of (await navigator.mediaDevices.getUserMedia({ video: true })).getTracks()) track.stop();
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};

export const permissions: Permissions = {
  has: async (permission) => {
    const fake = fakePhone().permissions?.[permission];
    return fake ? fake.held === true : (await stateOf(permission)) === 'granted';
  },
  request: async (permission) => {
    const fake = fakePhone().permissions?.[permission];
    if (fake) {
      const result = fake.held ? 'granted' : (fake.answer ?? 'granted');
      fake.held = result === 'granted';
      return result;
    }
    const state = await stateOf(permission);
    if (state !== 'prompt') return state === 'granted' ? 'granted' : 'blocked';
    const granted = await (permission === 'location' ? askLocation() : askCamera()).catch(() => false);
    return granted ? 'granted' : 'denied';
  },
};
