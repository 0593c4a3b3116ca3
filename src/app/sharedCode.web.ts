// `bundles` is the address of the app's scripts, with "*" for a name: see scripts/splitBundle.mjs.
const global = globalThis as { __loadBundleAsync?: (path: string) => Promise<void>; bundles?: string };
const { __loadBundleAsync: load, bundles } = global;

const requested = new Set<string>();
const preload = (href: string) => {
  if (!requested.has(href))
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
  requested.add(href);
};

if (load && bundles) {
  global.__loadBundleAsync = async (names) => {
    const files = ['home', ...names.split(',').filter(Boolean)].map((name) => bundles.replace('*', name));
    // Fetched side by side but run in order: a module that is there counts as ready, so what it needs must come first.
    for (const href of files.slice(1)) preload(href);
    // The first try may be given a preload that failed long ago.
    for (const href of files) await load(href).catch(() => load(href));
  };
}
