// Builds the app for the browser into a folder: node scripts/build.mjs dist
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = process.argv[2] ?? 'dist';
const { status, stdout, stderr } = spawnSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
  encoding: 'utf8',
  env: { ...process.env, CI: '1' },
  shell: process.platform === 'win32',
  maxBuffer: 2 ** 28,
});
if (status !== 0) {
  console.error(stdout, stderr);
  process.exit(1);
}

// The bundler collects what several screens share in one file and loads it at the start, so that each new screen would
// slow down the first. The page only names that file; src/app/sharedCode.web.ts fetches it with the first screen that
// needs it.
const page = join(folder, 'index.html');
const letters = readdirSync(join(folder, 'assets'), { recursive: true })
  .filter((file) => file.endsWith('.woff2'))
  .map(
    (file) =>
      `<link rel="preload" href="/assets/${file.replaceAll('\\', '/')}" as="font" type="font/woff2" crossorigin />`,
  );
writeFileSync(
  page,
  readFileSync(page, 'utf8')
    .replace('</head>', `${letters.join('')}</head>`)
    .replace(/<script src="([^"]*__common[^"]*)" defer><\/script>/, '<script>globalThis.sharedCode = "$1"</script>'),
);
