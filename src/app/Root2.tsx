import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { Constant } from '@/core/settings';
import AppNavigator from '@/navigation/AppNavigator';
import { events } from '@/platform/analytics';
import { TrackEventUxCam } from '@/session/tracking';
import { reduxState } from '@/store/access';

/** The root of the app: shows the navigator as soon as what the phone has kept is back in the store. */
export function Root2({ startup }: { startup: { over: boolean; end: Promise<unknown> } }) {
  const [ready, setReady] = useState(startup.over);
  useEffect(() => {
    TrackEventUxCam('');
    events.start(Constant.AMPLITUDES_KEY);
    events.track('Sign Up');
    startup.end.finally(() => setReady(true));
  }, [startup]);

  return <Provider store={reduxState.store}>{ready && <AppNavigator />}</Provider>;
}
