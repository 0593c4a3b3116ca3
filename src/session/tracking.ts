import { useEffect, useLayoutEffect } from 'react';
import { log } from '@/core/log';
import { Constant } from '@/core/settings';
import { recording } from '@/platform/analytics';
import { reduxState } from '@/store/access';

const track = (screen: string, then?: () => void) => {
  try {
    recording.allowSchematic();
    if (screen) recording.tagScreen(screen);
    recording.start({ key: Constant.keyUxCam, tagsScreensItself: false, improvedCapture: true });
    then?.();
  } catch {
    log('UXCAM TrackEventUxCam'); // no screen depends on being recorded
  }
};

/** Reports a screen that is shown before sign-in. */
export const TrackEventUxCam = (screen: string) => track(screen);

/** Reports a screen of the signed-in app, and who uses it. */
export const TrackEventUxCamWithUser = async (screen: string) =>
  track(screen, () => {
    const { signIn, versionControl } = reduxState.getState();
    recording.identify(signIn.numeroIdentificacion ?? 'default');
    recording.setProperty('codigoRastreo', versionControl.codigoRastreo ?? 'default');
  });

/** Reports a screen of the signed-in app as it opens. */
export const useScreenTracking = (screen: string) =>
  useEffect(() => {
    TrackEventUxCamWithUser(screen);
  }, [screen]);

let hiddenScreens = 0;

/** Keeps the recorder blind from before the screen's first frame until the last such screen has closed. */
export const useHiddenFromRecording = () => useLayoutEffect(hideFromRecording, []);

function hideFromRecording() {
  if (hiddenScreens++ === 0) recording.hideScreen(true);
  return () => {
    if (--hiddenScreens === 0) recording.hideScreen(false);
  };
}
