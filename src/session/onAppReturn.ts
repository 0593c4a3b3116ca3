import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

const longEnough = 60_000;

/**
 * Runs whenever the app comes to the front after a minute or more, and once more when it had no connection then. After less
 * it was behind a screen of the phone's own: a picker, a permission. Gives the operation that ends it.
 */
export const onAppReturn = (run: () => void) => {
  let left = appState.current() === 'active' ? null : Date.now();
  let online = true;
  let missed = false;
  const subscriptions = [
    appState.subscribe((state) => {
      if (state !== 'active') {
        left ??= Date.now();
        return;
      }
      const away = left === null ? 0 : Date.now() - left;
      left = null;
      if (away < longEnough) return;
      missed = !online;
      run();
    }),
    network.subscribe((connected) => {
      online = connected;
      if (!online || !missed) return;
      missed = false;
      run();
    }),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
};
