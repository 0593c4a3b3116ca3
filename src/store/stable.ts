import { shallowEqual } from 'react-redux';
import type { RootState } from './root';

/** For a selector that builds a record: gives the same one again for as long as its fields stay the same. */
export const stable = <T extends object>(select: (state: RootState) => T) => {
  let last: T | undefined;
  return (state: RootState): T => {
    const next = select(state);
    if (!last || !shallowEqual(last, next)) last = next;
    return last;
  };
};
