const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { checkExport } = require('./tools/metro/checkExport');
const { withLicences } = require('./tools/metro/licences');
const { withSharedCodeLater } = require('./tools/metro/sharedCode');

checkExport(process.argv, process.env);

// Exported web builds leave out unused code, a sixth of all. The browser tests run on such a build. Nothing here can
// test a phone build that way, so those keep all code.
const isForBrowsers = process.argv.includes('export') && process.argv.includes('web');
if (isForBrowsers) {
  process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1';
  process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1';
}

/**
 * Modules that libraries would load with a browser's first screen though the app doesn't use them: `Animated.FlatList`
 * and `Animated.SectionList` with all lists, the navigation's own headers, buttons and badges with a search field and
 * colour tools, its static configuration, and its handling of addresses, since the app has only one; Expo's own ids, and
 * its loader of scripts, which `importLater` replaces. In their place is an empty module, so code that comes to need one
 * ends on the crash page. Then remove its line here.
 */
const UNUSED = [
  'expo/src/async-require/index.ts',
  'expo-modules-core/src/uuid/index.web.ts',
  'react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js',
  'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList.js',
  'react-native-web/dist/vendor/react-native/Animated/components/AnimatedSectionList.js',
  '@react-navigation/core/lib/module/StaticNavigation.js',
  '@react-navigation/core/lib/module/getActionFromState.js',
  '@react-navigation/core/lib/module/getPathFromState.js',
  '@react-navigation/core/lib/module/getStateFromPath.js',
  '@react-navigation/core/lib/module/validatePathConfig.js',
  '@react-navigation/elements/lib/module/Badge.js',
  '@react-navigation/elements/lib/module/Button.js',
  '@react-navigation/elements/lib/module/Header/Header.js',
  '@react-navigation/elements/lib/module/Header/HeaderBackButton.js',
  '@react-navigation/elements/lib/module/PlatformPressable.js',
  // Called at each start, so a module of our own takes its place.
  '@react-navigation/native/lib/module/useLinking.js',
];

/** The full paths. Throws if an update of a library has moved a file, which would silently be included again. */
function findUnused() {
  const files = UNUSED.map((name) => join(__dirname, 'node_modules', name));
  const missing = files.filter((file) => !existsSync(file));
  if (missing.length) throw new Error(`metro.config.js leaves out what isn't there: ${missing.join(', ')}`);
  return new Set(files);
}

const config = withLicences(withSharedCodeLater(getDefaultConfig(__dirname)));
// The browser's fonts, and the licence texts in phones' apps.
config.resolver.assetExts.push('woff2', 'txt');

if (isForBrowsers) {
  // Arabic text escaped to ASCII is three times as long, and still a sixth longer when compressed.
  config.transformer.minifierConfig.output.ascii_only = false;
  config.transformer.minifierPath = require.resolve('./tools/metro/minify');
  const unused = findUnused();
  const resolve = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = (resolve ?? context.resolveRequest)(context, name, platform);
    if (!unused.has(found.filePath)) return found;
    return found.filePath.endsWith('useLinking.js')
      ? { type: 'sourceFile', filePath: require.resolve('./tools/metro/useLinking') }
      : { type: 'empty' };
  };
}

// The values of these variables are written into the code, so cached code from a build with other values must not be
// used.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(settings.sort())}`;

module.exports = config;
