import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

/** Playwright keeps its own browser outside the project, where its package knows to look. */
const ownOfPlaywright = () => {
  const { stdout } = spawnSync(
    process.execPath,
    ['-e', "console.log(require('@playwright/test').chromium.executablePath())"],
    { encoding: 'utf8' },
  );
  const path = stdout?.trim();
  return path && existsSync(path) ? path : undefined;
};

export const findBrowser = () => process.env.HALBO_BROWSER || onPath() || ownOfPlaywright();

/** The system's package when the machine lets us install it, else the browser that Playwright brings. */
export const installBrowser = () => {
  const quietly = (command, args) =>
    spawnSync(command, args, { stdio: 'ignore', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }).status ===
    0;
  if (process.getuid?.() === 0 && quietly('apt-get', ['update']) && quietly('apt-get', ['install', '-y', 'chromium'])) {
    return findBrowser();
  }
  spawnSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit', shell: process.platform === 'win32' });
  return findBrowser();
};
