// Bytes and counts are the same on any machine. Start-up is a ratio to an empty app, measured in turns.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Locator, type Page } from '@playwright/test';
import { setNavbar } from '@/store/home/actions';
import { start } from '../backend/server/server';
import { findBrowser } from '../scripts/browser.mjs';
import { precompiled, treeShaking } from '../scripts/splitBundle.mjs';
import { countRenders, countTrips, newPhone, slowDown, timeTap, timeToText } from './browser';

const empty = 'build/empty';
const scripts = '_expo/static/js/web';
const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
const kB = (files: string[]) => files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1000;

const report = (what: string, value: number, limit: number, detail = '') => {
  const figure = value.toFixed(limit >= 10 || Number.isInteger(value) ? 0 : 2).padStart(6);
  console.log(
    `${what.padEnd(46)} ${figure}  ${value <= limit ? 'within' : 'OVER  '} ${String(limit).padEnd(4)} ${detail}`,
  );
};
const reportTimes = (what: string, values: number[], limit: number) => {
  const [low, high] = [Math.min(...values), Math.max(...values)].map((value) => value.toFixed(limit < 10 ? 2 : 0));
  report(what, median(values), limit, `from ${low} to ${high}`);
};

const buildEmptyApp = () => {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', join('../..', empty)];
  const { status, stderr } = spawnSync('npx', args, {
    cwd: 'bench/empty',
    encoding: 'utf8',
    env: { ...process.env, ...treeShaking, CI: '1' },
  });
  if (status !== 0) throw new Error(`The empty app can't be built.\n${stderr}`);
  for (const name of readdirSync(join(empty, scripts))) {
    const file = join(empty, scripts, name);
    writeFileSync(file, precompiled + readFileSync(file, 'utf8')); // the same hint as ours gets
  }
};

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** The version check brings Ana's home the first, and the list of her appointments the second. */
const homeText = { usable: 'Agendamiento inteligente', complete: 'Más opciones' };

/** Ana's phone, on her home. */
const signIn = async (browser: Browser, address: string, counting = false) => {
  const page = await newPhone(browser, { counting });
  await page.goto(address);
  await button(page, 'Omitir').click();
  await page.getByLabel('Número de identificación').fill('0900000001');
  await page.getByLabel('Contraseña').first().fill('Clave123');
  await button(page, 'Ingresar').click();
  await button(page, 'Menú').waitFor();
  return page;
};

/** Her secrets lie under a key that can't leave the browser, so a returning patient is a new page of the same browser, with its cache emptied. */
const measureStart = async (browser: Browser, app: string, emptyApp: string) => {
  const returning = await signIn(browser, app);
  const fresh = async (address: string, text: string) => {
    const page = await newPhone(browser);
    await slowDown(page);
    return timeToText(page, address, text).finally(() => page.context().close());
  };
  const home = async (text: string) => {
    const page = await returning.context().newPage();
    await (await slowDown(page)).send('Network.clearBrowserCache');
    return timeToText(page, app, text).finally(() => page.close());
  };
  await returning.goto('about:blank');
  const rounds = [];
  for (let round = 0; round < 9; round++) {
    rounds.push({
      least: await fresh(emptyApp, 'Hola'),
      intro: await fresh(app, 'Siguiente'),
      home: await home(homeText.usable),
      complete: await home(homeText.complete),
    });
  }
  await returning.context().close();

  const fetched = (urls: string[]) => [...new Set(urls)].map((url) => join('dist', new URL(url).pathname));
  const most = (runs: { scripts: string[] }[]) => Math.max(...runs.map((run) => kB(fetched(run.scripts))));
  report('First load, kB', most(rounds.map(({ intro }) => intro)), 280);
  report('Script until the home is usable, kB', most(rounds.map(({ complete }) => complete)), 340);
  reportTimes(
    'Start to the introduction, over an empty app',
    rounds.map(({ intro, least }) => intro.time / least.time),
    2,
  );
  reportTimes(
    'Start to the home, over an empty app',
    rounds.map(({ home, least }) => home.time / least.time),
    3,
  );
  reportTimes(
    '  and to its appointments',
    rounds.map(({ complete, least }) => complete.time / least.time),
    3,
  );
};

/** A late import names the files that it needs beyond the home's: see scripts/splitBundle.mjs. */
const measureScreens = () => {
  const files = readdirSync(join('dist', scripts));
  const fileOf = (name: string) => join('dist', scripts, files.find((file) => file.startsWith(`${name}-`))!);
  const sizes = [...readFileSync(fileOf('main'), 'utf8').matchAll(/"((?:shared\d+,)*\w+Screen\d+)"/g)]
    .map(([, names = '']) => ({ names, size: kB(names.split(',').map(fileOf)) }))
    .sort((a, b) => b.size - a.size);
  const over = sizes.filter(({ size }) => size > 60).length;
  report(
    'Largest screen beyond the home, kB',
    sizes[0]!.size,
    60,
    `${sizes[0]!.names.split(',').at(-1)}; ${over} of ${sizes.length} are over; a map follows its screen`,
  );
};

const measureTaps = async (browser: Browser, app: string) => {
  const heading = 'h1, [role=heading]';
  const [first, again, within]: [number[], number[], number[]] = [[], [], []];
  for (let round = 0; round < 3; round++) {
    const page = await signIn(browser, app);
    await slowDown(page);
    for (const times of [first, again]) {
      times.push(await timeTap(tab(page, 'Citas'), heading, 'Servicios'));
      times.push(await timeTap(button(page, 'Consulta médica'), heading, 'Escoge el paciente'));
      times.push(await timeTap(button(page, /^Luis/), heading, 'Datos para la cita'));
      for (const name of ['Virtual', 'Presencial']) {
        within.push(await timeTap(button(page, name), '[aria-pressed=true]', name));
      }
      times.push(await timeTap(tab(page, 'Resultados'), heading, 'Resultados'));
    }
    await page.context().close();
  }
  reportTimes('Tap within a screen, ms', within, 100);
  reportTimes('Tap to another screen, ms', again, 200);
  reportTimes('Tap to a screen not yet opened, ms', first, 300);
};

/** Each trip to the servers costs a patient up to two seconds where his connection is bad. */
const measureTrips = async (browser: Browser, app: string) => {
  const page = await signIn(browser, app);
  const trips = async (what: string, limit: number, work: () => Promise<unknown>, wanted: Locator) =>
    report(`Trips to the servers ${what}`, await countTrips(page, work, wanted), limit);
  const appointment = button(page, 'Más opciones').first();
  const doctor = page.getByRole('article').first();
  const day = page.getByRole('group', { name: 'Fecha de la cita' }).getByRole('button').nth(1);

  await trips('at the start', 1, () => page.reload({ waitUntil: 'commit' }), appointment);
  await tab(page, 'Citas').click();
  await trips('for "Inicio"', 1, () => tab(page, 'Inicio').click(), appointment);
  await tab(page, 'Citas').click();
  await button(page, 'Consulta médica').click();
  await button(page, /^Luis/).click();
  await trips('for the modality', 0, () => button(page, 'Presencial').click(), button(page, /^Especialidad/));
  await button(page, /^Especialidad/).click();
  await button(page, 'Cardiología').click();
  await trips('for the doctors', 3, () => button(page, 'Continuar').click(), doctor);
  await trips('for another day', 1, () => day.click(), doctor);
  await page.context().close();
};

const measureRenders = async (browser: Browser, app: string) => {
  const page = await signIn(browser, app, true);
  const idle = () => page.evaluate((action) => probe.store!.dispatch(action), setNavbar('Delivery'));
  report('Renders for a dispatch that concerns no screen', await countRenders(page, idle), 0);

  await page.route(/perfil\/migrupo\?/, async (route) => {
    const answer = await (await route.fetch()).json();
    const [user, relative] = answer.data;
    const rows = Array.from({ length: 1000 }, (_, index) => ({ ...relative, idRelacion: `${index + 1}` }));
    await route.fulfill({ json: { ...answer, data: [user, ...rows] } });
  });
  await button(page, 'Menú').click();
  report('Renders to open 1,000 rows', await countRenders(page, () => button(page, 'Familia y amigos').click()), 800);
  await button(page, /^Eliminar a/)
    .nth(7)
    .waitFor(); // more than her own family
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 3000);
  await page.waitForTimeout(1000);
  report('Rows mounted of 1,000, after a scroll', await button(page, /^Eliminar a/).count(), 50);
};

/** `.ci/run` leaves the bundles there, made as each release build makes its own. */
const measurePhoneBundles = () => {
  for (const platform of ['android', 'ios']) {
    const folder = `build/phones/${platform}/_expo/static/js/${platform}`;
    const bundle = existsSync(folder) && readdirSync(folder).find((name) => name.endsWith('.hbc'));
    if (!bundle) continue;
    const file = join(folder, bundle);
    const detail = `${existsSync(`${file}.map`) ? 'without' : 'with'} debug information`;
    report(`Bundle for ${platform}, MB`, statSync(file).size / 1e6, 5, detail);
  }
};

const main = async () => {
  buildEmptyApp();
  const [ours, theirs] = await Promise.all([start({ app: 'dist' }), start({ app: empty })]);
  const browser = await chromium.launch({ executablePath: findBrowser() });
  console.log(
    'Sizes are gzip. Times are medians with the processor slowed four times; the splash of 2 s is left out.\n',
  );
  await measureStart(browser, ours.address, theirs.address);
  measureScreens();
  await measureTaps(browser, ours.address);
  await measureTrips(browser, ours.address);
  await measureRenders(browser, ours.address);
  measurePhoneBundles();
  await Promise.all([browser.close(), ours.close(), theirs.close()]);
};

main();
