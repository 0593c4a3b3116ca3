import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/appState';
import { type Permission, permissions } from '@/platform/permissions';
import { biometricLock } from './biometricLock';

/** For a refused permission: `onGranted` runs when the app comes back to the front and the phone's settings now allow it. */
export function useGrantInSettings(permission: Permission, refused: boolean, onGranted: () => void) {
  // It only looks: the phone's own question also takes the app from the front, and would be asked without end.
  const look = useEffectEvent(async () => {
    await biometricLock.whenUncovered();
    if (await permissions.has(permission)) onGranted();
  });
  useEffect(() => {
    if (refused) return appState.subscribe((state) => void (state === 'active' && look()));
  }, [refused]);
}
