const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's letters: half the size of what phones take.
config.resolver.assetExts.push('woff2');

module.exports = config;
