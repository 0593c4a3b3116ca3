import type * as phone from './';

/** Session recording and analytics are for phones. A browser only keeps the last calls in memory. */
export const calls: { call: string; values: unknown[] }[] = [];

const recorded =
  (call: string) =>
  (...values: unknown[]) => {
    calls.push({ call, values });
    if (calls.length > 100) calls.shift();
  };

export const recording: typeof phone.recording = {
  allowSchematic: recorded('allowSchematic'),
  start: recorded('start'),
  tagScreen: recorded('tagScreen'),
  hideScreen: recorded('hideScreen'),
  identify: recorded('identify'),
  setProperty: recorded('setProperty'),
};

export const events: typeof phone.events = {
  start: recorded('events.start'),
  track: recorded('events.track'),
};
