import type { network as phone } from './index';

const changes = ['online', 'offline'];

export const network: typeof phone = {
  subscribe: (report) => {
    const tell = () => report(navigator.onLine);
    tell();
    for (const change of changes) addEventListener(change, tell);
    return () => {
      for (const change of changes) removeEventListener(change, tell);
    };
  },
};
