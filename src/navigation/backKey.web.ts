import { useEffect } from 'react';
import { navigation } from '@/session/navigation';
import { topBack } from '@/ui/layers/Layer';

/**
 * The browser's Back button is the phone's back key: it reaches an open layer first, then the screen before this one.
 * For that, one spare entry of the history stands above the page. A browser only honours it after a first touch.
 */
export const useBackKey = () => {
  useEffect(() => {
    const spare = () => history.pushState(null, '');
    const back = () => {
      if (topBack()) spare();
      else if (navigation.isReady() && navigation.canGoBack()) {
        spare();
        navigation.goBack();
      } else history.back();
    };
    const first = { once: true, capture: true };
    addEventListener('pointerup', spare, first);
    addEventListener('popstate', back);
    return () => {
      removeEventListener('pointerup', spare, first);
      removeEventListener('popstate', back);
    };
  }, []);
};
