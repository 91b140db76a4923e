const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withSharedCodeLater } = require('./tools/metro/sharedCode');

// A release for the browser leaves out what nobody uses, a sixth of its code. The journeys run on such a build;
// nothing here can run a phone's, so those keep everything.
const isForBrowsers = process.argv.includes('export') && process.argv.includes('web');
if (isForBrowsers) {
  process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1';
  process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1';
}

/**
 * What libraries would bring along with a browser's first screen though nobody uses it: `Animated.FlatList` and its
 * sister, with all lists; the navigation's own top bars, buttons and badges, with a search field and a kit of colours;
 * and its reading of addresses, since the app has only one. Whoever comes to need one of these finds nothing in it,
 * which ends on the crash page: then its line goes.
 */
const UNUSED = [
  'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList.js',
  'react-native-web/dist/vendor/react-native/Animated/components/AnimatedSectionList.js',
  '@react-navigation/core/lib/module/getPathFromState.js',
  '@react-navigation/core/lib/module/getStateFromPath.js',
  '@react-navigation/elements/lib/module/Badge.js',
  '@react-navigation/elements/lib/module/Button.js',
  '@react-navigation/elements/lib/module/Header/Header.js',
  '@react-navigation/elements/lib/module/Header/HeaderBackButton.js',
  '@react-navigation/elements/lib/module/PlatformPressable.js',
];

/** The files themselves. One that an update has moved would silently come along again. */
function findUnused() {
  const files = UNUSED.map((name) => join(__dirname, 'node_modules', name));
  const missing = files.filter((file) => !existsSync(file));
  if (missing.length) throw new Error(`metro.config.js leaves out what isn't there: ${missing.join(', ')}`);
  return new Set(files);
}

const config = withSharedCodeLater(getDefaultConfig(__dirname));
// The browser's fonts.
config.resolver.assetExts.push('woff2');

if (isForBrowsers) {
  // Arabic written out in escapes weighs three times as much, packed still a sixth more.
  config.transformer.minifierConfig.output.ascii_only = false;
  const unused = findUnused();
  const resolve = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = (resolve ?? context.resolveRequest)(context, name, platform);
    return unused.has(found.filePath) ? { type: 'empty' } : found;
  };
}

// The build's settings are written into the code, so code kept from a build with other ones must not be used.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(settings.sort())}`;

module.exports = config;
