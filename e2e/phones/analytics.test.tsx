import { events, recording } from '@/platform/analytics';

const mockRecorder = {
  startWithConfiguration: jest.fn(),
  occludeAllTextFields: jest.fn(),
  occludeSensitiveScreen: jest.fn(),
  tagScreenName: jest.fn(),
};
const mockTracker = { init: jest.fn(), track: jest.fn() };
jest.mock('react-native-ux-cam', () => ({ default: mockRecorder }));
jest.mock('@amplitude/analytics-react-native', () => mockTracker);

test('nothing is reported without a key; with one the recorder starts once, blind to fields and hidden screens', () => {
  const run = (key: string) => {
    recording.start({ key, tagsScreensItself: false, improvedCapture: true });
    recording.tagScreen('Pago');
    events.start(key);
    events.track('Sign Up');
  };
  recording.hideScreen(true);
  run('');
  for (const call of Object.values({ ...mockRecorder, ...mockTracker })) expect(call).not.toHaveBeenCalled();

  run('key');
  run('key');
  expect(mockRecorder.startWithConfiguration).toHaveBeenCalledTimes(1);
  expect(mockRecorder.occludeAllTextFields).toHaveBeenCalledWith(true);
  expect(mockRecorder.occludeSensitiveScreen).toHaveBeenCalledWith(true);
  expect(mockTracker.track).toHaveBeenCalledWith('Sign Up', undefined);
});
