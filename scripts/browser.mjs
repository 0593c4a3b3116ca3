import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The first has no window of its own to draw, which halves the journeys' time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'chrome.exe',
];
const playwright = 'node_modules/@playwright/test/cli.js';

/** A program of that name may do nothing but say what to install, and a browser may lack its libraries. */
const works = (path) =>
  existsSync(path) && (process.platform === 'win32' || spawnSync(path, ['--version']).status === 0);

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(works);

/** Playwright keeps its own browser outside the project, where its package knows to look. */
const ownOfPlaywright = () => {
  const script = "console.log(require('@playwright/test').chromium.executablePath())";
  const path = spawnSync(process.execPath, ['-e', script], { encoding: 'utf8' }).stdout.trim();
  return works(path) ? path : undefined;
};

export const findBrowser = () => process.env.HALBO_BROWSER || onPath() || ownOfPlaywright();

/** The system's package when the machine lets us install it, else the browser that Playwright brings. */
export const installBrowser = () => {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const run = (command, ...args) => spawnSync(command, args, { stdio: 'ignore', env });
  const install = (...what) => run(process.execPath, playwright, ...what, 'chromium');

  if (process.getuid?.() === 0) {
    run('apt-get', 'update');
    ['chromium-headless-shell', 'chromium'].some((name) => run('apt-get', 'install', '-y', name).status === 0);
    const found = findBrowser();
    if (found) return found;
    install('install-deps');
  }
  install('install');
  return findBrowser();
};
