import type { AppState } from '@/platform/appState';
import type { BiometricError, Biometrics } from '@/platform/biometrics';

export type Notice = { title: string; message: string };

const notices: Partial<Record<BiometricError, Notice>> = {
  locked: {
    title: 'Biometría bloqueada temporalmente',
    message: 'Cierra la app, espera 30 segundos y vuelve a intentarlo.',
  },
  lockedOut: {
    title: 'Demasiados intentos fallidos',
    message: 'Ve a  la configuración en tu teléfono y desactiva las opciones de biometría para volver a ingresar.',
  },
};

type Phone = {
  biometrics: Biometrics;
  state: () => AppState;
  locked: () => boolean;
  /** Forgets the lock, because the phone has nothing enrolled any more. */
  unlockForGood: () => Promise<void>;
  cover: (shown: boolean) => void;
  notify: (notice: Notice) => void;
  available: (yes: boolean) => void;
  left: () => void;
};

/**
 * Keeps the app covered until the user has shown finger or face. The cover goes up before anything is asked, and only a
 * success, a lock that is off, or a phone with nothing enrolled takes it down. One check runs at a time.
 */
export const guard = (phone: Phone) => {
  let running = false;
  let covered = false;
  /** The system's own dialog makes the app inactive and active again: that is no leaving and no return. */
  let dialog = false;

  const cover = (shown: boolean) => {
    covered = shown;
    phone.cover(shown);
  };

  const refresh = async () => {
    const { error } = await phone.biometrics.query();
    if (!error) phone.available(true);
    else if (error === 'notEnrolled') phone.available(false);
  };

  const check = async (cameFrom: AppState): Promise<void> => {
    const { error } = await phone.biometrics.query();
    // In doubt the cover stays and the prompt tells. It then takes the phone's code, so that nobody is locked out for good.
    const inDoubt = error === 'uncertain' || error === 'notAvailable';
    const question = {
      title: 'Habilitar ingreso biométrico',
      cancel: 'Cancelar',
      ...(inDoubt && { deviceCode: true }),
    };
    const answer = error && !inDoubt ? error : await phone.biometrics.prompt(question);
    if (answer === 'notEnrolled') {
      phone.available(false);
      cover(false);
      return phone.unlockForGood();
    }
    if (answer === 'success' && phone.state() !== 'background') return cover(false);
    const notice = answer !== 'success' && notices[answer];
    if (notice) return phone.notify(notice);
    const retry = answer === 'cancel' || (answer === 'fallback' && cameFrom === 'background');
    if (retry && phone.state() === 'active') return check(cameFrom);
  };

  const run = async (cameFrom: AppState) => {
    running = true;
    try {
      if (phone.locked()) await check(cameFrom);
      else await refresh();
    } catch {
      // The cover stays, and a tap on it asks again.
    } finally {
      running = false;
    }
  };

  /** At launch, at each change of the app's state, and when the cover is tapped. */
  return async (now: AppState, before: AppState) => {
    if (now === 'inactive' && running) {
      dialog = true;
      return;
    }
    const unlocked = dialog && !covered;
    dialog = false;
    if (now === 'active' && (running || unlocked)) return;
    cover(phone.locked());
    if (now === 'active') return run(before);
    phone.left();
    if (!running) await refresh().catch(() => undefined);
  };
};
