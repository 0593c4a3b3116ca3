import type { Page } from '@playwright/test';
import type { FakePhone } from '../../src/platform/fakePhone';

/** Changes what the browser's fake phone answers from now on. */
export const setPhone = (page: Page, phone: Pick<FakePhone, 'permissions' | 'position'>) =>
  page.evaluate((changes) => {
    globalThis.halboPhone = { ...globalThis.halboPhone, ...changes };
  }, phone);

/** Another app is in front, and the phone's clock goes on meanwhile. */
export const leaveAppFor = (page: Page, hours: number) =>
  page.evaluate((away) => {
    const show = (visibilityState: string) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    show('hidden');
    const now = Date.now;
    Date.now = () => now() + away;
    show('visible');
  }, hours * 3_600_000);

/** For `test.use`: the browser itself allows the position, and stands in the centre of Guayaquil. */
export const inGuayaquil = { permissions: ['geolocation'], geolocation: { latitude: -2.19, longitude: -79.883 } };

/** What lies in the browser's secure storage, deciphered. */
export const keptSecrets = (page: Page) =>
  page.evaluate(async () => {
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((done) => request.addEventListener('success', () => done(request.result)));
    const reading = (await settled(indexedDB.open('secure'))).transaction(['keys', 'secrets']);
    const [key, names, secrets] = await Promise.all([
      settled(reading.objectStore('keys').get('key')),
      settled(reading.objectStore('secrets').getAllKeys()),
      settled(reading.objectStore('secrets').getAll()),
    ]);
    const texts = await Promise.all(
      secrets.map(({ iv, data }) => crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, data)),
    );
    return Object.fromEntries(names.map((name, place) => [String(name), new TextDecoder().decode(texts[place])]));
  });
