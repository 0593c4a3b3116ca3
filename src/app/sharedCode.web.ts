type Load = (path: string) => Promise<void>;
const global = globalThis as { __loadBundleAsync?: Load; sharedCode?: string };

const load = global.__loadBundleAsync;
const shared = global.sharedCode;
// What several screens share comes before the code of the first screen that isn't there from the start.
if (load && shared) {
  global.__loadBundleAsync = async (path) => {
    await load(shared);
    return load(path);
  };
}
