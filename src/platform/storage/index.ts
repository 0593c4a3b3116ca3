import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that stay on the phone between runs. */
export type TextStore = {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Only a browser has other tabs. The app starts again when `outdated` says so of what one of them has written. */
  restartOnChange?(key: string, outdated: (text: string | null) => boolean): void;
};

export const storage: TextStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
};
