import type { appState as phone } from './index';

const current = () => (document.visibilityState === 'visible' ? 'active' : 'background');

export const appState: typeof phone = {
  current,
  subscribe: (report) => {
    const tell = () => report(current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
