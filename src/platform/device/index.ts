import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from 'expo-application';
import { Platform } from 'react-native';

export type Device = {
  /** The operating system, as the device names it. */
  platform: string;
  /** The app's own version. */
  version: string;
  /** Tells this device from others, and stays the same while the app is installed. */
  identifier(): Promise<string>;
};

export const device: Device = {
  platform: Platform.OS,
  version: nativeApplicationVersion ?? '',
  identifier: async () => (Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')),
};
