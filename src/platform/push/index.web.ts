import { fakePhone } from '../fakePhone';
import type { Push } from './';

export const push: Push = {
  start: async (_, onDevice) => {
    const { deviceId, newUser } = fakePhone().push ?? {};
    if (deviceId === undefined) return;
    onDevice(deviceId);
    if (newUser) onDevice(deviceId);
  },
  opened: async () => fakePhone().push?.opened ?? null,
};
