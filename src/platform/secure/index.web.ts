import type { TextStore } from '../storage';
import { memoryStore } from '../storage/memoryStore';

// Secrets lie encrypted in IndexedDB. Their key lies beside them but can't be taken out of this browser.
// Pages on plain http have no cryptography, some private windows no database: there, secrets last as long as the page.

type Table = 'keys' | 'secrets';
type Secret = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((done, failed) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => failed(request.error);
  });

const opened = async () => {
  if (!crypto.subtle) throw new Error('This page has no cryptography');
  const request = indexedDB.open('secure', 1);
  request.onupgradeneeded = () => {
    for (const table of ['keys', 'secrets']) request.result.createObjectStore(table);
  };
  return settled(request);
};

const encrypted = (database: IDBDatabase): TextStore => {
  const read = (table: Table, name: string) =>
    settled(database.transaction(table).objectStore(table).get(name) as IDBRequest<unknown>);
  // A request succeeds before its transaction is written, and a reload in between would undo it.
  const change = (table: Table, how: (records: IDBObjectStore) => IDBRequest) =>
    new Promise((done, failed) => {
      const transaction = database.transaction(table, 'readwrite');
      transaction.oncomplete = done;
      transaction.onabort = () => failed(transaction.error);
      how(transaction.objectStore(table));
    });

  const theKey = async () => {
    const known = await read('keys', 'key');
    if (known) return known as CryptoKey;
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Of two tabs that open at once, the first one's key holds.
    await change('keys', (records) => records.add(fresh, 'key')).catch(() => null);
    return (await read('keys', 'key')) as CryptoKey;
  };

  return {
    get: async (name) => {
      const secret = (await read('secrets', name)) as Secret | undefined;
      if (!secret) return null;
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: secret.iv }, await theKey(), secret.data);
      return new TextDecoder().decode(text);
    },
    set: async (name, text) => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await theKey(), new TextEncoder().encode(text));
      await change('secrets', (records) => records.put({ iv, data } satisfies Secret, name));
    },
    remove: async (name) => {
      await change('secrets', (records) => records.delete(name));
    },
  };
};

let store: Promise<TextStore> | undefined;
const theStore = () => {
  store ??= opened().then(encrypted).catch(memoryStore);
  return store;
};

export const secure: TextStore = {
  get: async (name) => (await theStore()).get(name),
  set: async (name, text) => (await theStore()).set(name, text),
  remove: async (name) => (await theStore()).remove(name),
};
