/*
 * Answers questions about the app's configuration from the `appState` part of the store, chiefly
 * from the start-up data kept in it. The getters read the store at the moment of the call, so
 * answers given before that data has come can differ from later ones. Where the user's record has
 * a setting of its own, as for the video player, caching and picture address, it goes before the
 * app-wide value.
 */
import type { StartupData } from '../../api/records';
import { settings } from '../../api/settings';
import { date } from '../../platform/dates';
import { writeInPlace } from '../root';
import type { RemoteConfig } from '../types';
import { getAppState } from './access';
import { getUser, getUserGender, getUserInfo } from './user';

/**
 * The empty object lets callers read a property before the data has come.
 */
export const getStartUpData = (): StartupData => getAppState().startupdata || {};
export const getStartupDataCallStatus = () => getAppState().startupDataCallStatus;

/** Null also for a stored 0, false or empty text. */
export const getStartUpProperty = <Name extends keyof StartupData>(name: Name): StartupData[Name] | null =>
  getStartUpData()[name] || null;

/**
 * A stored 0, false or empty text gives the fallback too.
 */
export const getExtraStartupData = (key: string, fallback: unknown = ''): unknown =>
  getStartUpData().extras?.[key] || fallback;

export function getRemoteConfig(): RemoteConfig {
  const { remoteConfig = {} } = getAppState();
  return remoteConfig;
}

export const getCpValue = () => getAppState().cpvalue;
export const isForceUpdate = () => getAppState().force_update;

/**
 * False before the start-up data has come, but undefined if the data is there without the flag.
 */
export function isIOSReviewStage(): boolean | undefined {
  const { startupdata } = getAppState();
  return startupdata ? startupdata.is_apple_test : false;
}

/** True until the start-up data has come, which decides from then on. */
export function is3rdLoginEnabled(): boolean | undefined {
  const { startupdata } = getAppState();
  return startupdata ? startupdata.allow_3rd_login : true;
}

export const isPromoEnabled = (): boolean => Boolean(getStartUpProperty('allow_promo'));

/**
 * Without a known country the empty text matches neither code, so the answer is false.
 */
export const isGameBallEnabled = (): boolean => ['EG', 'SA'].includes(getStartUpProperty('ipcountry') ?? '');

/** Whether to ask for a mobile number, which accounts from before the given day may lack. */
export function getOldUsersMobile(): boolean {
  // With no day set nobody is asked. The comparison is strict: an account created at that very
  // moment is not asked.
  const before = getStartUpProperty('getMobileBefore');
  return before ? date(getUser().createdAt).isBefore(date(before)) : false;
}

/** The base address for pictures, videos and sounds with a relative path. */
export function getCDNUrl(perUser: unknown = true): string {
  const { cdnUrl } = getUserInfo();
  // The loose comparison also takes 0 and an empty text for false, but not null.
  if (perUser == false) return settings.content;
  return cdnUrl || getStartUpData().cdn || settings.content;
}

export const FixRefUrl = (address?: string | null): string =>
  address ? address.replace(settings.dynamicLinks, '').replace(settings.site, '') : '';

export const getDomains = (): string | string[] => getStartUpProperty('domains') ?? '';

export function isUserCustomDomain(): boolean {
  const domain = getUser().username?.toLowerCase().split('@').pop();
  return domain ? getDomains().includes(domain) : false;
}

export function getVideoPlayerType(): string {
  const { videoPlayerType } = getUserInfo();
  // Just undefined falls through to the app state, so an empty text in the user's record still
  // wins.
  return videoPlayerType !== undefined ? videoPlayerType : getAppState().videoPlayerType || 'ExoPlayer';
}

export function isCachingEnabled(): boolean {
  const own = getUserInfo().videoCachingEnabled;
  if (own !== undefined) return own;
  const { videoCachingEnabled } = getAppState();
  // Caching is on unless switched off: a missing value counts as on.
  return videoCachingEnabled == null || videoCachingEnabled == true;
}

/**
 * Sets the app-wide value. A value in the user's record still goes before it in
 * `isCachingEnabled`.
 */
export const setCachingEnabled = (enabled: boolean): void =>
  writeInPlace('appState', 'videoCachingEnabled', enabled);

export function isAudioCoachEnabled(): boolean {
  // This comes before the app-wide switch, which cannot turn the coach on for these users.
  if (getUserGender() === 'male' && getUserInfo().lang === 'ar') return false;
  return getAppState().isAudioCoachEnabled || false;
}
