/**
 * Session recording and analytics. Their services have no part in this build, so the calls are only kept in memory,
 * the last ones, where checks can read them.
 */
export const calls: { call: string; values: unknown[] }[] = [];

const kept =
  <V extends unknown[]>(call: string) =>
  (...values: V) => {
    calls.push({ call, values });
    if (calls.length > 100) calls.shift();
  };

export const recording = {
  allowSchematic: kept<[]>('allowSchematic'),
  start: kept<[{ key: string; tagsScreensItself: boolean; improvedCapture: boolean }]>('start'),
  tagScreen: kept<[screen: string]>('tagScreen'),
  identify: kept<[user: string]>('identify'),
  setProperty: kept<[name: string, value: string | number]>('setProperty'),
};

export const events = {
  start: kept<[key: string]>('events.start'),
  track: kept<[event: string, properties?: Record<string, unknown>]>('events.track'),
};
