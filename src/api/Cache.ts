import { device } from '../platform/device';
import release from './release.json';
import { settings } from './settings';

declare global {
  interface JSON {
    /** Parses a JSON text; an empty object if it is missing or invalid. */
    tryParse<Value = Record<string, unknown>>(text: string | null | undefined): Value;
  }
}

JSON.tryParse = <Value>(text: string | null | undefined): Value => {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return {} as Value;
  }
};

/** `cp_version` is the version of the JavaScript code, which is updated over the air. */
export const versions = {
  app_version_android: release.version,
  app_version_ios: release.version,
  cp_version: release.cp_version,
  env: settings.environment,
};

/** The app's configuration; nothing is cached here. */
export class Cache {
  static BaseURL = () => settings.service;
  static challengesBaseURL = () => `${settings.service}/social/api/v1`;
  static AsyncBaseURL = () => `${settings.longRunningService}/async/api`;
  static AnalyticsURL = () => `${settings.service}/analytics/analytics`;
  static AnalyticsHealthURL = () => `${settings.service}/analytics/health`;
  static AnalyticsKey = () => settings.analyticsKey;
  static version = () => versions.cp_version;
  static appVersion = () =>
    device.platform === 'android' ? versions.app_version_android : versions.app_version_ios;
  static appBuild = () => device.appBuild;
  static osVersion = () => device.osVersion;
  static pixel_ratio = () => Math.ceil(device.pixelRatio);
  /** In a browser, where no app is installed, the version of the code. */
  static installedVersion = () => device.appVersion || Cache.appVersion();
  static getEnv = () => versions.env;
  static getUrlScheme = () => 'trivonaapp';
}
