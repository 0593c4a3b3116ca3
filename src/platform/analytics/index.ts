/**
 * Session recording and analytics. Their services have no part in this build, so the calls are only kept in memory,
 * the last ones, where checks can read them.
 */
export const calls: { call: string; values: unknown[] }[] = [];

const recorded =
  <V extends unknown[]>(call: string) =>
  (...values: V) => {
    calls.push({ call, values });
    if (calls.length > 100) calls.shift();
  };

export const recording = {
  allowSchematic: recorded<[]>('allowSchematic'),
  start: recorded<[{ key: string; tagsScreensItself: boolean; improvedCapture: boolean }]>('start'),
  tagScreen: recorded<[screen: string]>('tagScreen'),
  /** While true the recorder films a blank screen. Screen names are still reported. */
  hideScreen: recorded<[hidden: boolean]>('hideScreen'),
  identify: recorded<[user: string]>('identify'),
  setProperty: recorded<[name: string, value: string | number]>('setProperty'),
};

export const events = {
  start: recorded<[key: string]>('events.start'),
  track: recorded<[event: string, properties?: Record<string, unknown>]>('events.track'),
};
