import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import { start } from '../backend/server/server';
import { findBrowser } from '../scripts/browser.mjs';

// Everything is told as a ratio of two things measured side by side, so that the figures hold on any machine.

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
const empty = 'build/empty';

const buildEmpty = () => {
  const cwd = 'bench/empty';
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', join('../..', empty)];
  const { status, stderr } = spawnSync('npx', args, { cwd, encoding: 'utf8', env: { ...process.env, CI: '1' } });
  if (status !== 0) throw new Error(`The empty app can't be built.\n${stderr}`);
};

/** Compressed script that a page loads before it shows anything. */
const firstLoad = (folder: string) => {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = new Set([...page.matchAll(/(?<!sharedCode = )"(\/_expo[^"]+\.js)"/g)].map(([, path]) => path!));
  return [...scripts].reduce((sum, path) => sum + gzipSync(readFileSync(join(folder, path))).length, 0) / 1000;
};

/** Milliseconds until a text can be read, on a phone four times slower than this machine. */
const startUp = async (apps: { address: string; text: string }[], rounds = 9) => {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const times = apps.map((): number[] => []);
  for (let round = 0; round < rounds; round++) {
    for (const [place, { address, text }] of apps.entries()) {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
      const page = await context.newPage();
      await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
      await page.goto(address, { waitUntil: 'commit' });
      const shown = await page.waitForFunction(
        (wanted) => document.body?.textContent.includes(wanted) && performance.now(),
        text,
        { polling: 'raf' },
      );
      times[place]!.push(Number(await shown.jsonValue()));
      await context.close();
    }
  }
  await browser.close();
  return times.map(median);
};

/** The parts that run without a screen, bundled as for the browser and run here. */
const inner = async () => {
  const outfile = 'build/inner.mjs';
  await build({
    entryPoints: ['bench/inner.ts'],
    outfile,
    bundle: true,
    format: 'esm',
    platform: 'browser',
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    logLevel: 'error',
  });
  const { dispatching, query } = await import(pathToFileURL(outfile).href);
  return { dispatching: (await dispatching()) as number, query: query() as number };
};

const line = (what: string, ratio: number, detail: string) =>
  console.log(`${what.padEnd(52)} ${ratio.toFixed(2).padStart(6)}   ${detail}`);

const main = async () => {
  buildEmpty();
  const [ours, theirs] = await Promise.all([start({ app: 'dist' }), start({ app: empty })]);
  const [app = 0, least = 0] = await startUp([
    { address: ours.address, text: 'Siguiente' },
    { address: theirs.address, text: 'Hola' },
  ]);
  await Promise.all([ours.close(), theirs.close()]);
  const [size, leastSize] = [firstLoad('dist'), firstLoad(empty)];
  const { dispatching, query } = await inner();
  const screens = readdirSync('dist/_expo/static/js/web').length;

  line(
    'First usable screen, over an empty app',
    app / least,
    `${app.toFixed(0)} ms over ${least.toFixed(0)} ms, processor slowed four times`,
  );
  line(
    'First load, over an empty app',
    size / leastSize,
    `${size.toFixed(0)} kB over ${leastSize.toFixed(0)} kB compressed, ${screens} files in all`,
  );
  line('A dispatch with all effects, over one with one', dispatching, 'on the same store');
  line('Reading 500 records, over parsing their text', query, 'by their schema');
};

main();
