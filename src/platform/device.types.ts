export interface DeviceFacts {
  /** A browser counts as "android". */
  platform: 'android' | 'ios';
  isBrowser: boolean;
  model: string;
  /** The build number of the installed app. */
  appBuild: string;
  osVersion: string;
  pixelRatio: number;
  /** Two capital letters, "" when the device doesn't tell. */
  country: string;
  /** Such as "ar-EG". */
  locale: string;
  timeZone: string;
}
