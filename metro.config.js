const { getDefaultConfig } = require('expo/metro-config');
const { withSharedCodeLater } = require('./tools/metro/sharedCode');

const config = withSharedCodeLater(getDefaultConfig(__dirname));
// The browser's fonts.
config.resolver.assetExts.push('woff2');

module.exports = config;
