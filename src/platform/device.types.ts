export interface DeviceFacts {
  /** A browser counts as "android". */
  platform: 'android' | 'ios';
  isBrowser: boolean;
  /** Always false in a browser, where the app has the size of a phone. */
  isTablet: boolean;
  model: string;
  /** The version name of the installed app. In a browser, this and `appBuild` are "". */
  appVersion: string;
  appBuild: string;
  osVersion: string;
  pixelRatio: number;
  /** Two capital letters; "" if unknown. */
  country: string;
  /** Such as "ar-EG". */
  locale: string;
}
