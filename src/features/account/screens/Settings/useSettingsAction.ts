import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { errorMessage } from '@/core/answer';
import { renderErrorCatch } from '@/core/log';
import { BiometricType } from '@/core/settings';
import { appState } from '@/platform/appState';
import { backInFront } from '@/platform/appState/backInFront';
import { type BiometricError, biometrics } from '@/platform/biometrics';
import { links } from '@/platform/links';
import { storeDataAsync } from '@/platform/storage/asyncData';
import { biometricLock } from '@/session/biometricLock';
import { SetActivacionExitosa, SetTipoBiometria } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';

type Sensor = { kind: BiometricType; error: BiometricError | null };

const prompts: Partial<Record<BiometricType, Parameters<typeof biometrics.prompt>[0]>> = {
  [BiometricType.Biometrics]: { title: 'Habilitar ingreso biométrico', cancel: 'Cancelar' },
  [BiometricType.FaceID]: { title: '¿habilitar el Face ID?', fallback: true },
  [BiometricType.TouchID]: { title: '¿Quieres habilitar el Touch ID?' },
};

export function useSettingsAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const [sensor, setSensor] = useState<Sensor | null>(null);
  const [on, setOn] = useState(biometricLock.on);
  const [prompting, setPrompting] = useState(false);
  const [question, setQuestion] = useState<'disable' | 'permission' | null>(null);

  const switchOff = async () => {
    await biometricLock.choose(BiometricType.None);
    setOn(false);
  };

  const readSensor = useEffectEvent(async () => {
    const found = await biometrics.query();
    setSensor(found);
    // A sensor that only rests after failed attempts leaves the lock as it is.
    if (biometricLock.covered) return;
    if (found.error === 'notEnrolled' || found.error === 'notAvailable') await switchOff();
  });
  useEffect(() => {
    const refresh = () => readSensor().catch(() => renderErrorCatch('Ajustes', 'consultaBiometriaDisponible'));
    refresh();
    // The user may come back from the phone's settings.
    return appState.subscribe((now) => void (now === 'active' && refresh()));
  }, []);

  const switchOn = async (kind: BiometricType) => {
    if ((await biometrics.prompt(prompts[kind]!)) !== 'success') return;
    await backInFront(); // a lock that is there before would ask again at once
    await Promise.all([biometricLock.choose(kind), storeDataAsync('mostrarBanner', 'false')]);
    dispatch(SetActivacionExitosa(true));
    dispatch(SetTipoBiometria(kind));
    navigation.navigate('RiVuzur');
  };
  const handleSwitch = async () => {
    if (on) return setQuestion('disable');
    if (sensor?.error) return setQuestion('permission');
    setPrompting(true);
    await switchOn(sensor!.kind).catch((error) => showDangerMsg(errorMessage(error)));
    setPrompting(false);
  };

  const close = () => setQuestion(null);
  return {
    // The switch follows the finger at once, and goes back when the check fails.
    on: on || prompting,
    known: !!sensor,
    disabled: prompting || (!on && !!sensor?.error && sensor.error !== 'notAvailable'),
    handleSwitch,
    question,
    close,
    disable: () => {
      close();
      switchOff().catch((error) => showDangerMsg(errorMessage(error)));
    },
    openSettings: () => {
      close();
      links.openSettings().catch((error) => showDangerMsg(errorMessage(error)));
    },
  };
}
export type SettingsProps = ReturnType<typeof useSettingsAction>;
