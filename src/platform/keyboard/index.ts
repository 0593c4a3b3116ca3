import { Keyboard } from 'react-native';
import type { Subscribable } from '../subscription';

/** Whether the keyboard is up: after it has come or gone. */
export const keyboard: Subscribable<boolean> = {
  subscribe: (report) => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => report(true)),
      Keyboard.addListener('keyboardDidHide', () => report(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  },
};
