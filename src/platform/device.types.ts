export interface DeviceFacts {
  /** A browser counts as "android". */
  platform: 'android' | 'ios';
  isBrowser: boolean;
  /** Never in a browser, where the app has a phone's size. */
  isTablet: boolean;
  model: string;
  /** The version name of the installed app; "" in a browser, as its build number. */
  appVersion: string;
  /** The build number of the installed app. */
  appBuild: string;
  osVersion: string;
  pixelRatio: number;
  /** Two capital letters, "" when the device doesn't tell. */
  country: string;
  /** Such as "ar-EG". */
  locale: string;
}
