import type { appState as phone } from './';

const current = () => (document.visibilityState === 'visible' ? 'active' : 'background');

export const appState: typeof phone = {
  current,
  subscribe: (report) => {
    const notify = () => report(current());
    document.addEventListener('visibilitychange', notify);
    return () => document.removeEventListener('visibilitychange', notify);
  },
};
