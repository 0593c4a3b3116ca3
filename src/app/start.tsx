import './sharedCode';
import '@/ui/layers/motion'; // what it asks the device must be known before the first screen is drawn
import { Constant } from '@/core/settings';
import { loadScreen } from '@/navigation/Screen';
import { device } from '@/platform/device';
import { biometricLock } from '@/session/biometricLock';
import { openStore } from '@/store/access';
import { dragRows } from '@/ui/lists/dragRows';
import { loadFonts } from '@/ui/theme/loadFonts';
import { Root2 } from './Root2';
import { services } from './services';

/** Begins everything that lasts as long as the app runs, and gives the component that the platform shows. */
export const start = () => {
  Constant.platform = device.platform;
  Constant.appVersion = device.version;

  dragRows();

  const fonts = Promise.race([loadFonts(), new Promise((enough) => setTimeout(enough, 2000))]);
  const { persistor, getState } = openStore(services);
  const restored = persistor.restore().then(() => {
    // Nobody waits for it here: without a connection the home says so itself.
    if (getState().signIn.isLoginOK)
      import('./homeBundle')
        .then(() => Promise.all([loadScreen('RiVuzur'), loadScreen('Home')]))
        .catch(() => undefined);
  });
  const startup = { over: false, end: Promise.all([restored, biometricLock.load(), fonts]) };
  startup.end.finally(() => {
    startup.over = true;
  });
  return () => <Root2 startup={startup} />;
};
