const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is transformed, so what was transformed with others must not be used again.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

config.resolver.assetExts.push('woff2');

/** What packages bring into the browser's first load although the app never draws it, by the package that asks for it. */
const unused = [
  ['react-native-web', /\/Animated(Flat|Section)List$/],
  // The app has a header and a menu of its own.
  ['@react-navigation/elements', /\/(Badge|Button|Header|HeaderBackButton)\.js$/],
  ['@react-navigation/drawer', /\/Drawer(Content|Item|ItemList|ToggleButton)\.js$|^react-native-screens$/],
];
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  unused.some(([from, names]) => names.test(name) && context.originModulePath.includes(join('node_modules', from)))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  // A phone refuses plain HTTP in a release build, and the app would only ever say that it has no connection.
  if (!dev && ['android', 'ios'].includes(platform) && !process.env.EXPO_PUBLIC_SERVER_URL?.startsWith('https://')) {
    throw new Error(
      'A release build for phones needs the address of its servers: set EXPO_PUBLIC_SERVER_URL=https://…',
    );
  }
  // A module runs when its code is first needed, not when the app starts.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

module.exports = config;
