import { forThisPage } from './forThisPage';
import type { TextStore } from './index';

const kept: TextStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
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

export const storage = closed() ? forThisPage() : kept;
