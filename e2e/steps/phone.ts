import type { Page } from '@playwright/test';
import type { FakePhone } from '../../src/platform/fakePhone';

/** Changes what the browser's fake phone answers from now on. */
export const setPhone = (page: Page, phone: Pick<FakePhone, 'permissions' | 'position'>) =>
  page.evaluate((changes) => {
    globalThis.halboPhone = { ...globalThis.halboPhone, ...changes };
  }, phone);

/** For `test.use`: the browser itself allows the position, and stands in the centre of Guayaquil. */
export const inGuayaquil = { permissions: ['geolocation'], geolocation: { latitude: -2.19, longitude: -79.883 } };

/** The names under which the browser keeps secrets. */
export const secretKeys = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string[]>((resolve) => {
        const opening = indexedDB.open('secure');
        opening.onsuccess = () => {
          const keys = opening.result.transaction('secrets').objectStore('secrets').getAllKeys();
          keys.onsuccess = () => resolve(keys.result.map(String));
        };
      }),
  );
