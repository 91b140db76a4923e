const withoutSlash = (address: string): string => address.replace(/\/+$/, '');
/** A path added to "https://trivona.example" would become part of the host's name. */
const withSlash = (address: string): string => `${withoutSlash(address)}/`;

/**
 * Servers and keys, which differ between builds. Released builds set these variables. Without them the app talks to the
 * stand-in service on this machine, and third-party services are off.
 */
const service = withoutSlash(process.env.EXPO_PUBLIC_SERVICE_URL || 'http://localhost:4000');
const site = withSlash(process.env.EXPO_PUBLIC_SITE_URL || service);
const appId = process.env.EXPO_PUBLIC_APP_ID || 'app.trivona';

export const settings = {
  /** The main, social, analytics and metrics services; without a final "/". */
  service,
  /** Whether this is the stand-in service on a developer's machine: only that is used over plain http. */
  isStandIn: service.startsWith('http:'),
  longRunningService: withoutSlash(process.env.EXPO_PUBLIC_LONG_RUNNING_URL || service),
  /** Pictures, videos and sounds; ends in "/". */
  content: withSlash(process.env.EXPO_PUBLIC_CONTENT_URL || `${service}/cdn`),
  /** The web site; ends in "/". */
  site,
  /** The help page about the workout schedule. */
  scheduleArticle: process.env.EXPO_PUBLIC_SCHEDULE_ARTICLE_URL || `${site}schedule`,
  /** The help centre, whose articles are in Arabic; ends in "/". */
  helpCentre: withSlash(process.env.EXPO_PUBLIC_HELP_CENTRE_URL || site),
  facebookGroup: process.env.EXPO_PUBLIC_FACEBOOK_GROUP_URL || `${site}group`,
  /** The domain of the short links that earlier versions shared; ends in "/". */
  dynamicLinks: withSlash(process.env.EXPO_PUBLIC_DYNAMIC_LINKS_URL || 'https://link.trivona.example'),
  storePages: {
    android:
      process.env.EXPO_PUBLIC_ANDROID_STORE_URL || `https://play.google.com/store/apps/details?id=${appId}`,
    ios: process.env.EXPO_PUBLIC_IOS_STORE_URL || 'https://apps.apple.com/search?term=Trivona',
  },
  /** Deployment keys for code updates over the air, by platform. */
  updateKeys: {
    android: process.env.EXPO_PUBLIC_ANDROID_UPDATE_KEY || '',
    ios: process.env.EXPO_PUBLIC_IOS_UPDATE_KEY || '',
  },
  /** The bundle identifier, by which the stores and third-party services know the app. */
  appId,
  /** For the service's own analytics and metrics. */
  analyticsKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY || '00000000000000000000000000000000',
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT === 'stage' ? 'stage' : 'live',
  customerIO: {
    url: process.env.EXPO_PUBLIC_CUSTOMERIO_URL || 'https://track.customer.io',
    /**
     * An HTTP Basic credential in Base64. It can change every member's profile, so only internal builds may contain it.
     */
    credential: process.env.EXPO_PUBLIC_CUSTOMERIO_CREDENTIAL || '',
  },
  tikTok: {
    url: process.env.EXPO_PUBLIC_TIKTOK_URL || 'https://business-api.tiktok.com',
    accessToken: process.env.EXPO_PUBLIC_TIKTOK_ACCESS_TOKEN || '',
    /** A string, since it has more digits than a number can hold. */
    appId: process.env.EXPO_PUBLIC_TIKTOK_APP_ID || '',
  },
  /** What the app is called at other companies. The buttons of those without it aren't shown. */
  accounts: {
    google: {
      webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
      iosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || '',
    },
    facebook: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
    twitter: process.env.EXPO_PUBLIC_TWITTER_CLIENT_ID || '',
  },
  /** A Sentry DSN: the address of the project, with its public key as the user name. */
  crashReports: process.env.EXPO_PUBLIC_CRASH_REPORTS_URL || '',
  /** The loyalty service's keys by country. Without a key, the app's own invitations are used. */
  loyaltyKeys: {
    eg: process.env.EXPO_PUBLIC_LOYALTY_KEY_EG || '',
    sa: process.env.EXPO_PUBLIC_LOYALTY_KEY_SA || '',
  },
  attribution: {
    appTokens: {
      android: process.env.EXPO_PUBLIC_ANDROID_ATTRIBUTION_TOKEN || '',
      ios: process.env.EXPO_PUBLIC_IOS_ATTRIBUTION_TOKEN || '',
    },
    /** JSON text: {"signup": {"android": "abc123", "ios": "def456"}, ...}. Other events aren't passed on. */
    eventTokens: process.env.EXPO_PUBLIC_ATTRIBUTION_EVENTS || '',
  },
};
