import type { TextStore } from './';

/** In place of a storage that the browser keeps closed. */
export const memoryStore = (): TextStore => {
  const texts = new Map<string, string>();
  return {
    get: async (key) => texts.get(key) ?? null,
    set: async (key, text) => void texts.set(key, text),
    remove: async (key) => void texts.delete(key),
  };
};
