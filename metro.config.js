const { getDefaultConfig } = require('expo/metro-config');
const { withSharedCodeLater } = require('./tools/metro/sharedCode');

// A release for the browser leaves out what nobody uses, a sixth of its code. The journeys run on such a build;
// nothing here can run a phone's, so those keep everything.
const isForBrowsers = process.argv.includes('export') && process.argv.includes('web');
if (isForBrowsers) {
  process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1';
  process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1';
}

const config = withSharedCodeLater(getDefaultConfig(__dirname));
// The browser's fonts.
config.resolver.assetExts.push('woff2');

if (isForBrowsers) {
  // Arabic written out in escapes weighs three times as much, packed still a sixth more.
  config.transformer.minifierConfig.output.ascii_only = false;
  // `Animated.FlatList` and its sister, which nobody uses, would bring all lists along with the first screen.
  const resolve = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, name, platform) =>
    /^\.\/components\/Animated(Flat|Section)List$/.test(name)
      ? { type: 'empty' }
      : (resolve ?? context.resolveRequest)(context, name, platform);
}

// The build's settings are written into the code, so code kept from a build with other ones must not be used.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(settings.sort())}`;

module.exports = config;
