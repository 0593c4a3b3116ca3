// Builds the app for the browser into a folder: node scripts/build.mjs dist
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { splitBundle, treeShaking } from './splitBundle.mjs';

const folder = process.argv[2] ?? 'dist';
const { status, stdout, stderr } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder],
  { encoding: 'utf8', env: { ...process.env, ...treeShaking, CI: '1' }, maxBuffer: 2 ** 28 },
);
if (status !== 0) {
  console.error(stdout, stderr);
  process.exit(1);
}

const page = join(folder, 'index.html');
const html = readFileSync(page, 'utf8');
const scripts = [...html.matchAll(/<script src="([^"]+)" defer><\/script>/g)].map(([, source]) => source);

const runtime = scripts.find((source) => source.includes('__expo'));
const address = posix.dirname(runtime);
const bundles = `${address}/*-${splitBundle(join(folder, address))}.js`;
const atOnce = [runtime, bundles.replace('*', 'main')];

const fonts = readdirSync(join(folder, 'assets'), { recursive: true }).filter((file) => file.endsWith('.woff2'));
const preload = (file, kind) =>
  `<link rel="preload" href="${file}" as="${kind}" ${kind === 'font' ? 'crossorigin ' : ''}/>`;
const early = [
  ...atOnce.map((file) => preload(file, 'script')),
  ...fonts.map((file) => preload(`/assets/${file.replaceAll('\\', '/')}`, 'font')),
];

writeFileSync(
  page,
  html
    .replace(/<script src="[^"]+" defer><\/script>/g, '')
    .replace('<meta charset="utf-8" />', `$&${early.join('')}`)
    .replace(
      '</body>',
      `<script>
      globalThis.bundles = ${JSON.stringify(bundles)};
      try {
        // A returning patient's home is fetched beside the first load.
        if (!framed && localStorage.root.includes('"isLoginOK":true')) {
          document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: bundles.replace('*', 'home') }));
        }
      } catch {}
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
