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

/** Android's key-value store holds 6 MB, unless it is told otherwise, and then takes nothing more. */
const withRoomForState = (config) =>
  withGradleProperties(config, (android) => {
    android.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '50' });
    return android;
  });

module.exports = ({ config }) =>
  withRoomForState({
    ...config,
    runtimeVersion: { policy: 'appVersion' },
    updates: updates(process.env),
  });
