import { addEventListener, configure } from '@react-native-community/netinfo';
import type { Subscribable } from '../subscription';

// Asking a foreign server now and then whether it can be reached tells nothing about ours.
configure({ reachabilityShouldRun: () => false });

/** Whether the phone has a connection: at once, and after each change. */
export const network: Subscribable<boolean> = {
  subscribe: (report) => {
    let listening = true; // the first state may still arrive after the end
    const end = addEventListener(({ isConnected }) => {
      if (listening && isConnected !== null) report(isConnected);
    });
    return () => {
      listening = false;
      end();
    };
  },
};
