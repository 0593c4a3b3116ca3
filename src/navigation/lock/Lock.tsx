/*
 * Draws the lock cover and any notice over the app, and feeds changes of the app's state to
 * `guard`, which decides when to cover and when to ask. The component only holds what `guard`
 * reports back: `covered` and `notice`. Checks start from three places, namely the mount effect,
 * the subscription and a tap on the cover. Whether the lock is on lives in `biometricLock`,
 * outside React.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { BiometricType } from '@/core/settings';
import { type AppState, appState } from '@/platform/appState';
import { biometrics } from '@/platform/biometrics';
import { biometricLock } from '@/session/biometricLock';
import { SetActivacionExitosa, SetTBiometriaDisponible } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { Drawing } from '@/ui/drawings/Drawing';
import { Layer } from '@/ui/layers/Layer';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import { guard, type Notice } from './guard';

/**
 * Goes around each change of the cover, so that `biometricLock.covered` and the component's state
 * always receive the same value.
 */
const noteCover = (shown: boolean) => {
  biometricLock.covered = shown;
  return shown;
};

/** Covers everything while the app is locked. */
export function Lock() {
  const dispatch = useDispatch();
  // Read during the first render, so a locked app is covered before the effect below has run.
  const [covered, setCovered] = useState(() => noteCover(biometricLock.on));
  const [notice, setNotice] = useState<Notice | null>(null);
  // Built once and kept: `guard` remembers a running check and the system dialog between calls,
  // and a new one per render would forget both.
  const [check] = useState(() =>
    guard({
      biometrics,
      state: appState.current,
      locked: () => biometricLock.on,
      unlockForGood: () => biometricLock.choose(BiometricType.None),
      cover: (shown) => setCovered(noteCover(shown)),
      notify: setNotice,
      available: (yes) => dispatch(SetTBiometriaDisponible(yes)),
      left: () => dispatch(SetActivacionExitosa(false)),
    }),
  );

  useEffect(() => {
    let last: AppState = appState.current();
    check(last, last);
    return appState.subscribe((now) => {
      if (now === last) return;
      // `last` must still hold the old state here, since `guard` needs to know where the app came
      // from.
      check(now, last);
      last = now;
    });
  }, [check]);

  return (
    <>
      {covered && (
        <Layer level="lock">
          <HalboWindowBlock onPress={() => check('active', 'active')} />
        </Layer>
      )}
      {notice && (
        <ModalHalboWarning
          isVisible
          level="lockNotice"
          title={notice.title}
          subtitle={notice.message}
          buttonName2="Aceptar"
          onButton2Click={() => setNotice(null)}
        />
      )}
    </>
  );
}

export const HalboWindowBlock = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    style={styles.cover}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel="Desbloquear Mi Halbo"
  >
    <Drawing name="LogoHalboWhite" width={0.312 * W} height={0.312 * W} />
    <Txt tone="inverse" bold>
      Toca para desbloquear
    </Txt>
  </Pressable>
);

const styles = StyleSheet.create({
  cover: { flex: 1, gap: 24, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.HalboCeleste },
});
