import type { ExpoConfig } from 'expo/config';

const face = 'Mi Halbo usa tu rostro o tu huella para que solo tú puedas abrir la aplicación.';
const blue = '#0071CE';

// Whatever else a build can be told from outside stands in src/core/settings.ts.
const config: ExpoConfig = {
  name: 'Mi Halbo',
  slug: 'mi-halbo',
  version: '1.0.0',
  scheme: 'mihalbo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: './assets/icon.png',
  android: {
    package: process.env.HALBO_ANDROID_PACKAGE ?? 'com.mihalbo.app',
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: blue },
  },
  ios: {
    bundleIdentifier: process.env.HALBO_IOS_BUNDLE ?? 'com.mihalbo.app',
    supportsTablet: false,
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      // Saved results and prescriptions are found in the phone's own file program.
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png', lang: 'es', name: 'Mi Halbo' },
  plugins: [
    'expo-font',
    ['expo-secure-store', { faceIDPermission: face }],
    ['expo-local-authentication', { faceIDPermission: face }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, backgroundColor: blue }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
