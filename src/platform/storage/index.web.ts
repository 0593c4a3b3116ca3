import type { TextStore } from './';
import { memoryStore } from './memoryStore';

const localStore: TextStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  restartOnChange: (key, outdated) =>
    addEventListener('storage', (event) => {
      if ((event.key === key || event.key === null) && outdated(event.newValue)) location.reload();
    }),
};

/** Some browsers let no page keep anything, and fail at the mere question. */
const closed = () => {
  try {
    localStorage.getItem('');
    return false;
  } catch {
    return true;
  }
};

export const storage = closed() ? memoryStore() : localStore;
