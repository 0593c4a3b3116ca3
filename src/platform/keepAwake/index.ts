import { useKeepAwake as useNative } from 'expo-keep-awake';

/** Keeps the screen on. An iPhone that locks itself stops the app, and with it a long upload. */
export const useKeepAwake = () => useNative(undefined, { suppressDeactivateWarnings: true });
