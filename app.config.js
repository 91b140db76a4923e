const { relative, resolve } = require('node:path');
const { withGradleProperties, withInfoPlist, withPodfile } = require('expo/config-plugins');
const { dependencies } = require('./react-native.config');
const { version, build } = require('./src/api/release.json');

/**
 * Updates over the air need two variables at build time: UPDATE_URL, an https address, and UPDATE_CERTIFICATE, the path
 * of the PEM certificate that verifies them.
 */
const updates = ({ UPDATE_URL: url = '', UPDATE_CERTIFICATE: certificate }) =>
  url.startsWith('https://') && certificate
    ? {
        enabled: true,
        url,
        // Expo only takes a path from the project's folder.
        codeSigningCertificate: relative(__dirname, resolve(__dirname, certificate)),
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // The app looks for updates itself, at moments that suit the user: see `src/services/updateCheck.ts`.
        checkAutomatically: 'NEVER',
        fallbackToCacheTimeout: 0,
      }
    : { enabled: false };

const ANDROID_PROPERTIES = {
  // By default, AsyncStorage refuses to store more than 6 MB.
  AsyncStorage_db_size_in_MB: '50',
  // Android 8: the oldest that Health Connect is built for.
  'android.minSdkVersion': '26',
};

const withAndroidProperties = (config) =>
  withGradleProperties(config, (android) => {
    const others = android.modResults.filter(({ key }) => !(key in ANDROID_PROPERTIES));
    const own = Object.entries(ANDROID_PROPERTIES).map(([key, value]) => ({ type: 'property', key, value }));
    android.modResults = [...others, ...own];
    return android;
  });

/** Pushes on Android need GOOGLE_SERVICES_FILE at build time, the path of the project's google-services.json. */
const android = ({ GOOGLE_SERVICES_FILE: googleServicesFile }) =>
  googleServicesFile && { googleServicesFile };

const GOOGLE = '@react-native-google-signin/google-signin';
const FACEBOOK = 'react-native-fbsdk-next';

const isOnIPhones = (kit) => dependencies[kit].platforms.ios !== null;

/** What other companies' sign-in kits need in the native projects. */
function accountPlugins({
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: google,
  EXPO_PUBLIC_FACEBOOK_APP_ID: facebook,
  FACEBOOK_CLIENT_TOKEN: clientToken,
}) {
  if (facebook && !clientToken)
    throw new Error(
      'EXPO_PUBLIC_FACEBOOK_APP_ID needs FACEBOOK_CLIENT_TOKEN: without it, the sign-in ends the app.',
    );
  return [
    ...(isOnIPhones(GOOGLE) ? [[GOOGLE, { iosUrlScheme: google.split('.').reverse().join('.') }]] : []),
    ...(facebook ? [[FACEBOOK, { appID: facebook, clientToken, displayName: 'Trivona' }]] : []),
  ];
}

/**
 * The kits' parts for Expo, which only iPhones have. Facebook's reports each start to Facebook, so it is always left
 * out. Only it could take the answer of the Facebook app, so the sign-in has to stay in a web page.
 */
function withoutExpoParts(config) {
  const excluded = [FACEBOOK, ...(isOnIPhones(GOOGLE) ? [] : [GOOGLE])];
  const withPods = withPodfile(config, (ios) => {
    const { contents } = ios.modResults;
    ios.modResults.contents = contents.replace(
      /use_expo_modules!$/m,
      `use_expo_modules!(exclude: ${JSON.stringify(excluded)})`,
    );
    if (ios.modResults.contents === contents) throw new Error('The Podfile has no line for the Expo modules');
    return ios;
  });
  return withInfoPlist(withPods, (ios) => {
    const schemes = ios.modResults.LSApplicationQueriesSchemes;
    if (schemes) ios.modResults.LSApplicationQueriesSchemes = schemes.filter((one) => one !== 'fbauth2');
    return ios;
  });
}

/**
 * Links to content, "/app" and below, and friends' invitations open in the app. The site's other pages don't, because
 * the app itself opens some of them in the browser.
 */
function siteLinks({ EXPO_PUBLIC_SITE_URL: site = '' }) {
  if (!site.startsWith('https://')) return {};
  const { host } = new URL(site);
  const hosts = [host, `www.${host}`];
  const data = hosts.flatMap((host) =>
    [{ path: '/app' }, { pathPrefix: '/app/' }, { pathPrefix: '/invite/' }].map((where) => ({
      scheme: 'https',
      host,
      ...where,
    })),
  );
  return {
    ios: { associatedDomains: hosts.map((host) => `applinks:${host}`) },
    android: {
      intentFilters: [{ action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] }],
    },
  };
}

module.exports = ({ config }) =>
  withoutExpoParts(
    withAndroidProperties({
      ...config,
      version,
      plugins: [...(config.plugins ?? []), ...accountPlugins(process.env)],
      ios: { ...config.ios, buildNumber: String(build), ...siteLinks(process.env).ios },
      android: {
        ...config.android,
        versionCode: build,
        ...siteLinks(process.env).android,
        ...android(process.env),
      },
      runtimeVersion: { policy: 'appVersion' },
      updates: updates(process.env),
    }),
  );
