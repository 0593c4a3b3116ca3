// Builds the app for the browser into a folder: node scripts/build.mjs dist
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = process.argv[2] ?? 'dist';
const { status, stdout, stderr } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder],
  { encoding: 'utf8', env: { ...process.env, CI: '1' }, maxBuffer: 2 ** 28 },
);
if (status !== 0) {
  console.error(stdout, stderr);
  process.exit(1);
}

const page = join(folder, 'index.html');
const html = readFileSync(page, 'utf8');
const scripts = [...html.matchAll(/<script src="([^"]+)" defer><\/script>/g)].map(([, source]) => source);

// The bundler collects what several screens share in one file and loads it at the start, so that each new screen would
// slow down the first. The page only names that file; src/app/sharedCode.web.ts fetches it with the first screen that
// needs it.
const shared = scripts.find((source) => source.includes('__common'));
const atOnce = scripts.filter((source) => source !== shared);

const fonts = readdirSync(join(folder, 'assets'), { recursive: true }).filter((file) => file.endsWith('.woff2'));
const preload = (file, kind) =>
  `<link rel="preload" href="${file}" as="${kind}" ${kind === 'font' ? 'crossorigin ' : ''}/>`;
const early = [
  ...atOnce.map((file) => preload(file, 'script')),
  ...fonts.map((file) => preload(`/assets/${file.replaceAll('\\', '/')}`, 'font')),
];

// Browsers that know this line prepare all of the script while it arrives, beside the main thread.
for (const source of atOnce) {
  const file = join(folder, source);
  writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
}

writeFileSync(
  page,
  html
    .replace(/<script src="[^"]+" defer><\/script>/g, '')
    .replace('<meta charset="utf-8" />', `$&${early.join('')}`)
    .replace(
      '</body>',
      `<script>
      globalThis.sharedCode = ${JSON.stringify(shared)};
      const lost = () => {
        document.getElementById('root').innerHTML =
          '<p style="margin: auto; padding: 24px; font: 18px sans-serif">No se ha podido conectar con el servidor, revisa tu conexión a internet</p>';
      };
      for (const src of framed ? [] : ${JSON.stringify(atOnce)}) {
        document.body.append(Object.assign(document.createElement('script'), { src, async: false, onerror: lost }));
      }
    </script></body>`,
    ),
);
