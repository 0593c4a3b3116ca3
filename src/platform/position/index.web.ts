import { fakePhone } from '../fakePhone';
import type { currentPosition as phone } from './';
import { maximumAge, timeout } from './options';

export const currentPosition: typeof phone = () =>
  new Promise((resolve) => {
    const { position } = fakePhone();
    if (position !== undefined || !navigator.geolocation) return resolve(position ?? null);
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      () => resolve(null),
      { timeout, maximumAge, enableHighAccuracy: false },
    );
  });
