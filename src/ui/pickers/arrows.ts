import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no arrow keys of their own; where a keyboard is connected, the system moves the focus. */
export const useArrows = (_list: RefObject<View | null>, _columns: number, _options?: { autoFocus?: boolean }) => {};
