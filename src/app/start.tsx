import './sharedCode';
import { Constant } from '@/core/settings';
import { device } from '@/platform/device';
import { biometricLock } from '@/session/biometricLock';
import { openStore } from '@/store/access';
import { loadFonts } from '@/ui/theme/loadFonts';
import { Root2 } from './Root2';
import { services } from './services';

/** Begins everything that lasts as long as the app runs, and gives the component that the platform shows. */
export const start = () => {
  Constant.platform = device.platform;
  Constant.appVersion = device.version;

  const fonts = Promise.race([loadFonts(), new Promise((enough) => setTimeout(enough, 2000))]);
  const { persistor } = openStore(services);
  const startup = { over: false, end: Promise.all([persistor.restore(), biometricLock.load(), fonts]) };
  startup.end.finally(() => {
    startup.over = true;
  });
  return () => <Root2 startup={startup} />;
};
