import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { start } from '../backend/server/server';

/** What journeys ask of the backend beside the app: to refuse, to be slow, to drop the line, and what has reached it. */
export type Rule = {
  method?: string;
  path: string;
  times?: number;
  delayMs?: number;
  held?: boolean;
  status?: number;
  body?: unknown;
  drop?: boolean;
  /** The connection ends without a word, upon which browsers send the request a second time by themselves. */
  hangUp?: boolean;
  /** The backend does what it was asked first, and only the answer goes astray. */
  carriedOut?: boolean;
};
type Seen = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
};

export class Backend {
  constructor(readonly address: string) {}
  #post = (path: string, body?: unknown) =>
    fetch(`${this.address}/_control/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body ?? {}),
    });
  reset = () => this.#post('reset');
  /** From here on nothing is refused for having been done already: a paid bill is read and charged like any other. */
  allowRepeats = () => this.#post('allowRepeats');
  answer = (...rules: Rule[]) => this.#post('answers', rules);
  refuse = (path: string, message: string, rule: Partial<Rule> = {}) =>
    this.answer({ path, status: 400, body: { code: 400, success: false, message, data: null }, ...rule });
  /** What `rule` names is answered only after `work`, however slow the machine is. */
  holding = async (rule: Rule, work: () => Promise<unknown>) => {
    await this.answer({ ...rule, held: true });
    await work().finally(() => this.#post('release', { path: rule.path }));
  };
  /** Requests that have reached the digital-services interface, oldest first. */
  seen = async (path = '', method?: string) => {
    const all = (await (await fetch(`${this.address}/_control/requests`)).json()) as Seen[];
    return all.filter((one) => one.path.includes(path) && (!method || one.method === method));
  };
}

type Phone = { page: Page; backend: Backend };

/** A journey has a phone of its own with nothing kept on it, and a backend that begins from the first world. */
export const test = base.extend<{ backend: Backend; consoleIsQuiet: undefined }, { server: Backend }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names out of this pattern
    async ({}, use) => {
      const running = await start({ port: 0, app: process.env.HALBO_APP ?? 'dist' });
      await use(new Backend(running.address));
      await running.close();
    },
    { scope: 'worker' },
  ],
  backend: async ({ server }, use) => {
    await server.reset();
    await use(server);
  },
  baseURL: async ({ backend }, use) => use(backend.address),
  /** Every journey runs on a phone with a notch and a home bar. */
  page: async ({ page }, use) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
    await use(page);
    // The app may still be asking when a journey ends, and a route that is rewriting the answer would then fail it.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  /** Whatever a journey does, nothing secret may reach the console. */
  consoleIsQuiet: [
    async ({ page }, use) => {
      const lines: string[] = [];
      page.on('console', (line) => lines.push(line.text()));
      await use(undefined);
      const secrets = ['Clave123', '2b0255575f79362efecea849bc5b0297ce9f6ccc', '123456', 'Basic '];
      expect(lines.filter((line) => secrets.some((secret) => line.includes(secret)))).toEqual([]);
    },
    { auto: true },
  ],
});

export const ana = { identification: '0900000001', password: 'Clave123' };
export const eva = { ...ana, identification: '0900000027' };

/** From the introduction. */
export const enterAccount = async (page: Page, { identification, password } = ana) => {
  await page.getByRole('button', { name: 'Omitir' }).click();
  await page.getByLabel('Número de identificación').fill(identification);
  await page.getByLabel('Contraseña', { exact: false }).first().fill(password);
  await page.getByRole('button', { name: 'Ingresar' }).click();
};

/** From a fresh start to the home, as a patient does it. */
export const signIn = async ({ page }: Pick<Phone, 'page'>, who = ana) => {
  await page.goto('/');
  await enterAccount(page, who);
};

export const signedIn = async (phone: Pick<Phone, 'page'>, who = ana) => {
  await signIn(phone, who);
  // The app's code is loaded and compiled until here, so only the journey's own time limits it.
  await phone.page.getByRole('tab', { name: 'Inicio' }).waitFor();
};

/** Pulls the list that shows `row` down, as a finger does. */
export const pullToRefresh = async (row: Locator) => {
  const touch = (clientY: number) => [{ identifier: 0, clientX: 100, clientY }];
  await row.dispatchEvent('touchstart', { touches: touch(200), changedTouches: touch(200) });
  await row.dispatchEvent('touchend', { touches: [], changedTouches: touch(400) });
};

/** Fails on whatever axe finds on the screen. */
export const expectAccessible = async (page: Page) => {
  const { violations } = await new AxeBuilder({ page }).analyze();
  expect(violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join(' ')}`)).toEqual(
    [],
  );
};

export { expect };
