import type { network as phone } from './';

const changes = ['online', 'offline'];

export const network: typeof phone = {
  subscribe: (report) => {
    const notify = () => report(navigator.onLine);
    notify();
    for (const change of changes) addEventListener(change, notify);
    return () => {
      for (const change of changes) removeEventListener(change, notify);
    };
  },
};
