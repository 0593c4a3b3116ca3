import type { ExpoConfig } from 'expo/config';

// Settings of a build come from the environment; without any, the app talks to the backend beside it.
const config: ExpoConfig = {
  name: 'Mi Halbo',
  slug: 'mi-halbo',
  version: '1.0.0',
  scheme: 'mihalbo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.mihalbo.app' },
  ios: { bundleIdentifier: 'com.mihalbo.app', supportsTablet: false },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-font', 'expo-secure-store', 'expo-local-authentication'],
  experiments: { reactCompiler: true },
  extra: { digitalUrl: process.env.HALBO_DIGITAL_URL },
};

export default config;
