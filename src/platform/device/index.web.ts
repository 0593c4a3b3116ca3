import Constants from 'expo-constants';
import { storage } from '../storage';
import type { Device } from './';

const fresh = () => Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0'));

export const device: Device = {
  platform: 'web',
  version: Constants.expoConfig?.version ?? '',
  identifier: async () => {
    const known = await storage.get('deviceIdentifier');
    if (known) return known;
    const identifier = fresh().join('');
    await storage.set('deviceIdentifier', identifier);
    return identifier;
  },
};
