import { appState } from './';

/** Ends as soon as the app is in front. A dialog or screen of the system's takes it from there. */
export const backInFront = () =>
  new Promise<void>((done) => {
    if (appState.current() === 'active') return done();
    const leave = appState.subscribe((now) => {
      if (now !== 'active') return;
      leave();
      done();
    });
  });
