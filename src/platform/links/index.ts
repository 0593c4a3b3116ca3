import { Linking } from 'react-native';

/** Both fail when the phone can't do it. */
export type Links = {
  /** Opens an address in the program that is made for it: a page, a telephone number, a map, a store. */
  open(address: string): Promise<void>;
  /** Opens the phone's settings of this app, where permissions are given. */
  openSettings(): Promise<void>;
};

export const links: Links = {
  open: async (address) => void (await Linking.openURL(address)),
  openSettings: () => Linking.openSettings(),
};
