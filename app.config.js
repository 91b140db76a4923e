const { withGradleProperties } = require('expo/config-plugins');

/**
 * Newer code is taken over the air only by builds that name its address, over https, and the certificate that
 * it must be signed for: UPDATE_URL and UPDATE_CERTIFICATE, the path of a PEM file.
 */
const updates = ({ UPDATE_URL: url = '', UPDATE_CERTIFICATE: codeSigningCertificate }) =>
  url.startsWith('https://') && codeSigningCertificate
    ? {
        enabled: true,
        url,
        codeSigningCertificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // The app looks for updates itself, when it suits the user.
        checkAutomatically: 'NEVER',
        fallbackToCacheTimeout: 0,
      }
    : { enabled: false };

const ANDROID_PROPERTIES = {
  // The key-value store holds 6 MB, unless it is told otherwise, and then takes nothing more.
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

/** Android phones get pushes only in builds that name the project's google-services.json. */
const android = ({ GOOGLE_SERVICES_FILE: googleServicesFile }) =>
  googleServicesFile && { googleServicesFile };

/**
 * The site's links to content open in the app, whose name stands in the address for it. No other page of the site: the
 * app itself opens some of those in the browser.
 */
function siteLinks({ EXPO_PUBLIC_SITE_URL: site = '' }) {
  if (!site.startsWith('https://')) return {};
  const { host } = new URL(site);
  const hosts = [host, `www.${host}`];
  const data = hosts.flatMap((host) =>
    [{ path: '/app' }, { pathPrefix: '/app/' }].map((where) => ({ scheme: 'https', host, ...where })),
  );
  return {
    ios: { associatedDomains: hosts.map((host) => `applinks:${host}`) },
    android: {
      intentFilters: [{ action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] }],
    },
  };
}

module.exports = ({ config }) =>
  withAndroidProperties({
    ...config,
    ios: { ...config.ios, ...siteLinks(process.env).ios },
    android: { ...config.android, ...siteLinks(process.env).android, ...android(process.env) },
    runtimeVersion: { policy: 'appVersion' },
    updates: updates(process.env),
  });
