import { AppState as Phone } from 'react-native';
import type { Subscribable } from '../subscription';

export type AppState = 'active' | 'background' | 'inactive';

const known = (state: string | null): AppState => (state === 'active' || state === 'background' ? state : 'inactive');

/** Whether the app is in front: now, and after each change. */
export const appState: Subscribable<AppState> & { current(): AppState } = {
  current: () => known(Phone.currentState),
  subscribe: (report) => {
    const listener = Phone.addEventListener('change', (state) => report(known(state)));
    return () => listener.remove();
  },
};
