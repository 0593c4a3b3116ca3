import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no arrow keys of their own; where a keyboard is connected, the system moves the focus. */
export const useArrows = (_list: RefObject<View | null>, _columns: number, _options?: { autoFocus?: boolean }) => {};

/** Nor is a list a single stop: what Android takes out of the keyboard's way can't be pressed with it, nor with a switch. */
export const tabStop = (_isStart: boolean): 0 | -1 | undefined => undefined;
