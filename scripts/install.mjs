// For a machine that may have Node.js and npm and nothing else: installs what is missing, builds the app if it has changed,
// and for the tests finds or installs a browser.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { findBrowser, installBrowser } from './browser.mjs';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const wanted = process.argv.slice(2);

const stop = (sentence) => {
  console.error(`\n${sentence}\n`);
  process.exit(1);
};
const withoutTraces = (text) => text.replace(/^.*\s{3}at .*\n/gm, '');
const run = (what, command) => {
  console.log(`${what} …`);
  const { status, stdout, stderr } = spawnSync(command, { encoding: 'utf8', shell: true, maxBuffer: 2 ** 28 });
  if (status !== 0) stop(withoutTraces(`${stdout}\n${stderr}\n${what} failed; the reason stands above.`));
};

const digest = (...parts) => parts.reduce((hash, part) => hash.update(part), createHash('sha1')).digest('hex');
const read = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');
/** Does the work only if its sources are not those of the last time. Work that was broken off begins again. */
const once = (stamp, sources, work) => {
  if (read(stamp) === sources) return;
  rmSync(stamp, { force: true });
  work();
  writeFileSync(stamp, sources);
};

const lock = digest(readFileSync('package-lock.json'));
once('node_modules/.installed', lock, () => run('Installing packages', 'npm ci --include=dev --no-audit --no-fund'));

if (wanted.includes('app')) {
  const files = (folder) =>
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && !entry.name.includes('.test.'))
      .map((entry) => join(entry.parentPath ?? entry.path, entry.name))
      .sort();
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const sources = [
    ...files('src'),
    ...files('assets'),
    ...files('public'),
    'index.ts',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'scripts/build.mjs',
    'scripts/splitBundle.mjs',
  ];
  const state = digest(lock, JSON.stringify(settings.sort()), ...sources.flatMap((file) => [file, readFileSync(file)]));
  once('dist/.built', state, () => run('Building the app', 'node scripts/build.mjs dist'));
}

if (wanted.includes('browser') && !findBrowser()) {
  console.log('Installing a browser for the journeys …');
  if (!installBrowser())
    stop(
      'The journeys need Chromium or Chrome, and none could be installed. Install one, or say where it is: HALBO_BROWSER=…',
    );
}
