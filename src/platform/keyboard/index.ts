import { Keyboard, TextInput } from 'react-native';
import type { Subscribable } from '../subscription';

/** Whether the keyboard is up: after it has come or gone. */
export const keyboard: Subscribable<boolean> & { inOwnField(): boolean } = {
  /** A web page brings up the keyboard too, for fields that are not ours. */
  inOwnField: () => !!TextInput.State.currentlyFocusedInput(),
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
