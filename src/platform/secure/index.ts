import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';
import type { TextStore } from '../storage';

/** As `storage`, for secrets: kept by the phone's own key store. */
export const secure: TextStore = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text, { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY }),
  remove: (key) => deleteItemAsync(key),
};
