import { log } from '@/core/log';
import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';

/** Which fitness source is linked on this phone. At most one is. */
export type SyncState = { isActivitySynced: boolean; isGarminSynced: boolean };

export const healthKeys = {
  progress: 'syncIndicatorsProgress',
  requestToken: 'garmin_request_token',
  accessToken: 'garmin_access_token',
  accessSecret: 'garmin_access_secret_token',
};

const isSet = async (key: keyof SyncState) => (await storage.get(key)) === 'true';

export const getSyncState = (): Promise<SyncState> =>
  Promise.all([isSet('isActivitySynced'), isSet('isGarminSynced')]).then(
    ([isActivitySynced, isGarminSynced]) => ({ isActivitySynced, isGarminSynced }),
    () => ({ isActivitySynced: false, isGarminSynced: false }),
  );

/** What a source has left on the phone goes with its link. */
const unlink = (key: keyof SyncState) =>
  Promise.all([
    storage.set(key, 'false'),
    ...(key === 'isGarminSynced'
      ? [
          storage.remove(healthKeys.requestToken),
          secure.remove(healthKeys.accessToken),
          secure.remove(healthKeys.accessSecret),
        ]
      : [storage.remove(healthKeys.progress)]),
  ]);

/** Linking one source unlinks the other. Never fails. */
export const setSyncState = async (key: keyof SyncState, linked: boolean) => {
  try {
    if (!linked) return void (await unlink(key));
    await unlink(key === 'isActivitySynced' ? 'isGarminSynced' : 'isActivitySynced');
    await storage.set(key, 'true');
  } catch {
    log('The health link could not be stored');
  }
};

export const unlinkHealthSources = () =>
  Promise.all([setSyncState('isActivitySynced', false), setSyncState('isGarminSynced', false)]);
