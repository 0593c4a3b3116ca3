import type * as Amplitude from '@amplitude/analytics-react-native';
import type UXCam from 'react-native-ux-cam';

// Neither package is loaded, and nothing is reported, unless the build has its key.
let recorder: typeof UXCam | undefined;
let tracker: typeof Amplitude | undefined;
let screenName = '';
let screenHidden = false;
let schematic = false;

export const recording = {
  allowSchematic: () => {
    schematic = true;
  },
  start: ({
    key,
    tagsScreensItself,
    improvedCapture,
  }: {
    key: string;
    tagsScreensItself: boolean;
    improvedCapture: boolean;
  }) => {
    if (!key || recorder) return;
    recorder = require('react-native-ux-cam').default as typeof UXCam;
    const configuration = {
      userAppKey: key,
      enableAutomaticScreenNameTagging: tagsScreensItself,
      enableImprovedScreenCapture: improvedCapture,
    };
    if (schematic) recorder.optIntoSchematicRecordings();
    recorder.startWithConfiguration(configuration);
    // It films what it sees, and fields hold passwords, codes and cards.
    recorder.occludeAllTextFields(true);
    recorder.occludeSensitiveScreen(screenHidden);
    if (screenName) recorder.tagScreenName(screenName);
  },
  tagScreen: (screen: string) => {
    screenName = screen;
    recorder?.tagScreenName(screen);
  },
  /** While true the recorder films a blank screen. Screen names are still reported. */
  hideScreen: (hidden: boolean) => {
    screenHidden = hidden;
    recorder?.occludeSensitiveScreen(hidden);
  },
  identify: (user: string) => recorder?.setUserIdentity(user),
  setProperty: (name: string, value: string | number) => recorder?.setUserProperty(name, value),
};

export const events = {
  start: (key: string) => {
    if (!key || tracker) return;
    tracker = require('@amplitude/analytics-react-native') as typeof Amplitude;
    tracker.init(key);
  },
  track: (event: string, properties?: Record<string, unknown>) => {
    tracker?.track(event, properties);
  },
};
