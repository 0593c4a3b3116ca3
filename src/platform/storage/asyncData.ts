import { log } from '@/core/log';
import { storage } from './';

/** What the phone keeps under a key, as text or read from JSON. What can't be read counts as nothing. */
export const RequiredAsyncData = async (key: string, mode?: string): Promise<unknown> => {
  try {
    const text = (await storage.get(key)) || null;
    return text && mode === 'json' ? JSON.parse(text) : text;
  } catch {
    log(`storage RequiredAsyncData ${key}`);
    return null;
  }
};

/** Keeps a text. Nobody waits for it, so nobody hears of a failure. */
export const storeDataAsync = (key: string, value: string) =>
  storage.set(key, value).catch(() => log(`storage storeDataAsync ${key}`));
