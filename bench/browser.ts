import type { Browser, Locator, Page, Route } from '@playwright/test';

type Fiber = {
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps?: { store?: Store };
};
type Store = { dispatch(action: object): void };
declare global {
  var probe: { renders: number; store?: Store };
}

/** Runs before the app. React reports every commit to this hook, in a release build too. */
const installProbe = () => {
  globalThis.probe = { renders: 0 };
  const componentTags = [0, 1, 11, 15];
  const visit = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      probe.store ??= fiber.memoizedProps?.store;
      if (componentTags.includes(fiber.tag) && (!fiber.alternate || fiber.flags & 1)) probe.renders++;
      if (fiber.child !== fiber.alternate?.child) visit(fiber.child);
    }
  };
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current),
  };
  Object.assign(globalThis, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
};

/** Makes the processor four times slower than this machine's. */
export const slowDown = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return devTools;
};

/** A phone with an empty cache. */
export const newPhone = async (browser: Browser, { counting = false } = {}) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  const page = await context.newPage();
  await page.addInitScript('globalThis.__name = (value) => value'); // tsx wraps the functions that are sent to the page
  if (counting) await page.addInitScript(installProbe);
  return page;
};

/** The time until `text` can be read, and the scripts that have been asked for by then. */
export const timeToText = async (page: Page, address: string, text: string) => {
  await page.goto(address, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    (wanted) =>
      document.body?.textContent.includes(wanted) && {
        time: performance.now(),
        scripts: performance.getEntriesByType('resource').flatMap(({ name }) => (name.endsWith('.js') ? name : [])),
      },
    text,
    { polling: 'raf' },
  );
  return (await shown.jsonValue()) as { time: number; scripts: string[] };
};

/** Milliseconds from a tap to the frame that shows an element matching `selector` with `text`. */
export const timeTap = async (control: Locator, selector: string, text: string) => {
  await control.waitFor();
  await control.page().waitForTimeout(1500); // a patient reads before he taps
  return control.evaluate(
    async (element: HTMLElement, wanted) => {
      const frame = () => new Promise(requestAnimationFrame);
      const shown = () =>
        [...document.querySelectorAll(wanted.selector)].some(
          (one) => one.textContent.includes(wanted.text) && one.checkVisibility(),
        );
      const start = performance.now();
      element.click();
      do await frame();
      while (!shown() && performance.now() - start < 10_000);
      await new Promise((painted) => setTimeout(painted));
      return performance.now() - start;
    },
    { selector, text },
  );
};

/** How many components render because of `work`. */
export const countRenders = async (page: Page, work: () => Promise<unknown>) => {
  await page.waitForTimeout(2500);
  await page.evaluate('probe.renders = 0');
  await work();
  await page.waitForTimeout(2500);
  return page.evaluate(() => probe.renders);
};

/**
 * How many answers of the servers a patient waits for, one after the other, until he sees what `work` brings. What is asked
 * together is answered together, and counts once.
 */
export const countTrips = async (page: Page, work: () => Promise<unknown>, wanted: Locator) => {
  const drawn = () => page.waitForTimeout(2000); // by then the app has shown what it knows, and asked what follows
  const held: Route[] = [];
  const isQuestion = (route: Route) => ['fetch', 'xhr'].includes(route.request().resourceType());
  await drawn();
  await page.route('**', (route) => void (isQuestion(route) ? held.push(route) : route.continue()));
  await work();
  await drawn();
  let trips = 0;
  while (!(await wanted.isVisible())) {
    if (held.length) trips++;
    await Promise.all(held.splice(0).map(async (route) => route.fulfill({ response: await route.fetch() })));
    await drawn();
  }
  await Promise.all(held.map((route) => route.continue()));
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  return trips;
};
