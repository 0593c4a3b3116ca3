// Native code can't run here. Expo's modules are mocked by its preset; each other one needs a line.
require('react-native-gesture-handler/jestSetup');

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-webview', () => ({ __esModule: true, default: 'WebView', WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker', Callout: 'Callout' }));
jest.mock('react-native-health-connect', () => ({
  SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
  getSdkStatus: async () => 3,
}));
jest.mock('react-native-image-crop-picker', () => ({ __esModule: true, default: { openCropper: jest.fn() } }));
jest.mock('expo-camera', () => {
  const granted = async () => ({ granted: true });
  return {
    CameraView: 'CameraView',
    Camera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
  };
});
jest.mock('expo-location', () => {
  const granted = async () => ({ granted: true });
  return {
    getForegroundPermissionsAsync: granted,
    requestForegroundPermissionsAsync: granted,
    getLastKnownPositionAsync: async () => ({ coords: { latitude: -2.19, longitude: -79.88 } }),
  };
});
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: async () => ({}) }));
jest.mock('expo-calendar/legacy', () => {
  const granted = async () => ({ granted: true });
  return { getCalendarPermissionsAsync: granted, requestCalendarPermissionsAsync: granted };
});
