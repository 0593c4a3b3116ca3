import { useEffect, useEffectEvent, useState } from 'react';
import { errorMessage } from '@/core/answer';
import { links } from '@/platform/links';
import { type PermissionResult, permissions } from '@/platform/permissions';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { HalboPermision } from '@/ui/dialogs/HalboPermision';
import { biometricLock } from './biometricLock';
import { navigation, startAgainAt } from './navigation';
import { useGrantInSettings } from './useGrantInSettings';

export const locationReason =
  'Para mostrarte centrales médicas cerca de ti y llegar con nuestro servicio de laboratorio y farmacia a domicilio.';

type Refusal = Exclude<PermissionResult, 'granted'>;
type Options = {
  enabled?: boolean;
  /** `asked`: the patient has given it just now. */
  onGranted?: (asked: boolean) => void;
  onRefused: (refusal: Refusal) => void;
};

/** As a screen opens: tests the permission, and explains it before the phone asks. Render `notice`. */
export function useLocationPermission({ enabled = true, onGranted, onRefused }: Options) {
  const [step, setStep] = useState<'test' | 'explain' | 'ask' | 'granted' | 'refused'>('test');

  const settle = useEffectEvent((result: PermissionResult, asked: boolean) => {
    setStep(result === 'granted' ? 'granted' : 'refused');
    if (result === 'granted') onGranted?.(asked);
    else onRefused(result);
  });
  useEffect(() => {
    if (!enabled) return;
    let open = true; // a browser's question can outlast the screen
    if (step === 'test') {
      permissions.has('location').then((held) => open && (held ? settle('granted', false) : setStep('explain')));
    } else if (step === 'ask') {
      permissions.request('location').then((result) => open && settle(result, true));
    }
    return () => {
      open = false;
    };
  }, [enabled, step]);
  useGrantInSettings('location', step === 'refused', () => setStep('test'));

  return {
    granted: step === 'granted',
    notice: (
      <HalboPermision
        isVisible={step === 'explain'}
        title="Halbo necesita acceso a tu ubicación"
        subtitle={locationReason}
        onConfirm={() => setStep('ask')}
      />
    ),
  };
}

/** For a location refused for good: only there can it be allowed. */
export const openLocationSettings = async () => {
  await biometricLock.whenUncovered();
  showDangerMsg('Concede manualmente los permisos de localización para continuar');
  setTimeout(() => links.openSettings().catch((error) => showDangerMsg(errorMessage(error))), 1000);
};

/** Leaves a screen that is of no use without the position. */
export const leaveWithoutLocation = (refusal: Refusal) => {
  if (refusal === 'blocked') {
    startAgainAt('RiVuzur');
    openLocationSettings();
    return;
  }
  showDangerMsg('No se ha podido obtener la ubicación del usuario por favor revise si está activo su ubicación');
  if (navigation.canGoBack()) navigation.goBack();
  else startAgainAt('RiVuzur');
};
