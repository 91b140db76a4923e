/**
 * What differs between builds: servers and keys. A build for people sets these variables; without them the
 * app talks to the stand-in service on this machine, and the outside services are switched off.
 */
const service = process.env.EXPO_PUBLIC_SERVICE_URL || 'http://localhost:4000';
const site = process.env.EXPO_PUBLIC_SITE_URL || `${service}/`;

export const settings = {
  /** The main, social, analytics and metrics services; no closing "/". */
  service,
  /** The host of long-running operations. */
  longRunningService: process.env.EXPO_PUBLIC_LONG_RUNNING_URL || service,
  /** Pictures, videos and sounds; ends in "/". */
  content: process.env.EXPO_PUBLIC_CONTENT_URL || `${service}/cdn/`,
  /** The web site; ends in "/". */
  site,
  /** Links that the app opens itself; ends in "/". */
  dynamicLinks: process.env.EXPO_PUBLIC_DYNAMIC_LINKS_URL || 'https://link.trivona.example/',
  /** Where the app is updated from. */
  storePages: {
    android:
      process.env.EXPO_PUBLIC_ANDROID_STORE_URL || 'https://play.google.com/store/apps/details?id=PACKAGE',
    ios: process.env.EXPO_PUBLIC_IOS_STORE_URL || 'https://apps.apple.com/search?term=Trivona',
  },
  /** For the service's own analytics and metrics. */
  analyticsKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY || '00000000000000000000000000000000',
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT === 'stage' ? 'stage' : 'live',
  customerIO: {
    url: process.env.EXPO_PUBLIC_CUSTOMERIO_URL || 'https://track.customer.io',
    /** The Base64 text of an HTTP Basic credential. */
    credential: process.env.EXPO_PUBLIC_CUSTOMERIO_CREDENTIAL || '',
  },
  tikTok: {
    url: process.env.EXPO_PUBLIC_TIKTOK_URL || 'https://business-api.tiktok.com',
    accessToken: process.env.EXPO_PUBLIC_TIKTOK_ACCESS_TOKEN || '',
  },
};
