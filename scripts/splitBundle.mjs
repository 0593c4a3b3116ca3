// The bundler puts everything that two late files share into one file, which every screen would have to wait for.
// This reads its output and shares the modules out again:
//   home      all that src/app/homeBundle.ts reaches; every late file builds on it
//   sharedN   a large group of modules that the same late files need
//   the rest  goes into each file that needs it. The runtime ignores a module that it has already.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

/** From so many characters on, code that several late files need is worth a request of its own. */
const worthSharing = 6000;

/** Browsers that know this line prepare all of the script while it arrives, beside the main thread. */
export const precompiled = '//# allFunctionsCalledOnLoad\n';

/** Leaves out the exports that nobody imports: a twentieth of the first load. */
export const treeShaking = { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

const fail = (what) => {
  throw new Error(`The bundler's output has changed: ${what}. See scripts/splitBundle.mjs.`);
};

const dependencies = /\},(\d+),(\[[\d,nul]*\]|\{(?:"\d+":\w+,)*"paths":\{[^{}]*\}\})\);$/m;
const lateImport = /\(([\w$]+)\[(\d+)\],\1\.paths/g;

const parse = (code) => {
  const [, id, list] = dependencies.exec(code) ?? fail('a module has no id');
  const { paths = {}, ...ids } = { ...JSON.parse(list) };
  const latePlaces = [...code.matchAll(lateImport)].map(([, , place]) => place);
  return {
    id: Number(id),
    code,
    ids,
    paths,
    needs: Object.keys(ids).flatMap((place) => (latePlaces.includes(place) ? [] : (ids[place] ?? []))),
    importsLate: latePlaces.map((place) => ids[place]),
  };
};

/** Rewrites the scripts in `folder`. Gives their version, which is part of each name: see src/app/sharedCode.web.ts. */
export const splitBundle = (folder) => {
  const files = readdirSync(folder).filter((file) => file.endsWith('.js') && !file.startsWith('__expo'));
  const texts = files.map((file) => readFileSync(join(folder, file), 'utf8'));
  const piecesOf = (text) => text.split(/^(?=__d\()/m);
  const modulesOf = (text) => piecesOf(text).flatMap((code) => (code.startsWith('__d(') ? parse(code) : []));
  const main = texts.find((text) => /^__r\(/m.test(text)) ?? fail('nothing starts the app');
  const atStart = new Set(modulesOf(main).map(({ id }) => id));
  const modules = new Map(texts.flatMap(modulesOf).map((module) => [module.id, module]));

  const reach = (id, found = new Set()) => {
    if (found.has(id) || atStart.has(id)) return found;
    found.add(id);
    for (const need of (modules.get(id) ?? fail(`module ${id} is nowhere`)).needs) reach(need, found);
    return found;
  };
  const entries = new Map([...modules.values()].flatMap(({ importsLate }) => importsLate.map((id) => [id, reach(id)])));
  const paths = Object.assign({}, ...[...modules.values()].map((module) => module.paths));
  const nameOf = (id) => `${basename(paths[id] ?? 'module').split('-')[0]}${id}`;

  const home = entries.get([...entries.keys()].find((id) => nameOf(id).startsWith('homeBundle'))) ?? fail('no home');
  // An entry is never shared: it must arrive after all that it needs.
  const groups = new Map();
  for (const id of modules.keys()) {
    const users = [...entries.keys()].filter((entry) => entries.get(entry).has(id));
    if (users.length < 2 || home.has(id) || entries.has(id)) continue;
    groups.set(users.join(), [...(groups.get(users.join()) ?? []), id]);
  }
  const shared = [...groups.values()]
    .filter((ids) => ids.reduce((sum, id) => sum + modules.get(id).code.length, 0) >= worthSharing)
    .map((ids) => ({ name: `shared${ids[0]}`, ids }));
  const own = (entry) =>
    [...entries.get(entry)].filter((id) => !home.has(id) && !shared.some(({ ids }) => ids.includes(id)));

  /** The path of a late import becomes the names of the files that it needs beside the home's. */
  const pathOf = (entry) =>
    [
      ...shared.filter(({ ids }) => entries.get(entry).has(ids[0])).map(({ name }) => name),
      ...(own(entry).length ? [nameOf(entry)] : []),
    ].join();
  const rewrite = ({ id, code, ids, importsLate }) => {
    if (!importsLate.length) return code;
    const list = JSON.stringify({ ...ids, paths: Object.fromEntries(importsLate.map((one) => [one, pathOf(one)])) });
    return code.replace(dependencies, () => `},${id},${list});`);
  };
  const codeOf = (ids) => [...ids].map((id) => rewrite(modules.get(id))).join('\n');

  const scripts = [
    [
      'main',
      precompiled +
        piecesOf(main)
          .map((code) => (code.startsWith('__d(') ? rewrite(parse(code)) : code))
          .join(''),
    ],
    ['home', precompiled + codeOf(home)],
    ...shared.map(({ name, ids }) => [name, codeOf(ids)]),
    ...[...entries.keys()].map((entry) => [nameOf(entry), codeOf(own(entry))]).filter(([, code]) => code),
  ];
  const version = createHash('md5').update(JSON.stringify(scripts)).digest('hex');
  for (const file of files) rmSync(join(folder, file));
  for (const [name, code] of scripts) writeFileSync(join(folder, `${name}-${version}.js`), code);
  return version;
};
