// Holds the layout of docs/architecture.md: imports go down the floors, and features have no import cycles.
// Nor may two names differ only in case.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** From the bottom up. Folders on one floor don't know each other. */
const floors = [
  'core',
  'platform',
  'ui store',
  'session',
  'features/account',
  'features/family',
  'features/payments features/health features/results features/delivery',
  'features/booking',
  'features/checkout features/treatments features/packages features/externalOrders features/assistant features/priority features/doctors features/locations',
  'features/orders features/appointments features/notifications',
  'features/prescriptions',
  'features/home',
  'navigation',
  'app',
  'gallery',
].map((floor) => floor.split(' '));

const folderOf = (file) =>
  file
    .split('/')
    .slice(1, file.startsWith('src/features/') ? 3 : 2)
    .join('/');
const floorOf = (file) => floors.findIndex((floor) => floor.includes(folderOf(file)));
const isFeature = (file) => file.startsWith('src/features/');
const isData = (file) => /^src\/features\/\w+\/data\//.test(file);
const isPlain = (file) => isData(file) || folderOf(file) === 'core';

const pathOf = (file, name) =>
  name.startsWith('@/') ? posix.join('src', name.slice(2)) : posix.join(posix.dirname(file), name);
const resolve = (file, name) =>
  ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((ending) => pathOf(file, name) + ending).find(existsSync);

const importsOf = (file) =>
  [
    ...readFileSync(file, 'utf8').matchAll(
      /^(?:import|export) (type )?(?:[^;'=]*? from )?'([^']+)'|\b(?:import|require)\(\s*'([^']+)'/gm,
    ),
  ].map(([, typeOnly, name = '', lateName = name]) => ({
    name: lateName,
    typeOnly: !!typeOnly,
    target: /^(@\/|\.)/.test(lateName) ? resolve(file, lateName) : undefined,
  }));

const isBackend = (file, name) => name.startsWith('@backend/') || pathOf(file, name).startsWith('backend/');

const problemOf = (file, { name, typeOnly, target }) => {
  if (isBackend(file, name)) return 'only tests know the backend';
  if (!target)
    return isPlain(file) && /^(@?react|expo)/.test(name) && 'the backend runs this code: plain TypeScript only';
  if (typeOnly && isData(target)) return false; // the types of records are free to all
  if (isData(file) && !isPlain(target)) return 'a data folder imports only core and data folders';
  if (folderOf(file) === folderOf(target)) return false;
  if (floorOf(target) >= floorOf(file)) return 'imports go down the floors';
  const offered = /^src\/features\/\w+\/(index\.ts$|parts\/)/.test(target);
  return (
    isFeature(file) && isFeature(target) && !isData(file) && !offered && 'use a feature through its index.ts and parts'
  );
};

const filesIn = (folder) =>
  readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file.replaceAll('\\', '/')}`);
const files = filesIn('src').filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'));
const graph = new Map(files.map((file) => [file, importsOf(file)]));

const problems = files.flatMap((file) =>
  floorOf(file) < 0
    ? `${file}: its folder has no floor`
    : graph.get(file).flatMap((one) => {
        const problem = problemOf(file, one);
        return problem ? `${file} imports ${one.name}: ${problem}` : [];
      }),
);

const visited = new Set();
const findCycles = (file, trail) => {
  if (trail.includes(file)) problems.push(`cycle: ${[...trail.slice(trail.indexOf(file)), file].join(' → ')}`);
  if (visited.has(file)) return;
  visited.add(file);
  for (const { target } of graph.get(file) ?? []) {
    if (target && folderOf(target) === folderOf(file)) findCycles(target, [...trail, file]);
  }
};
for (const file of files.filter(isFeature)) findCycles(file, []);

const names = ['src', 'backend', 'e2e'].flatMap(filesIn).map((file) => file.replace(/\.tsx?$/, ''));
const spellings = new Map(names.map((name) => [name.toLowerCase(), name]));
for (const name of names) {
  const other = spellings.get(name.toLowerCase());
  if (other !== name) problems.push(`${name} and ${other}: on Windows and most Macs, an import of one finds the other`);
}

for (const problem of problems) console.error(problem);
process.exitCode = problems.length ? 1 : 0;
