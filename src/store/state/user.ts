import type { ProgressImage, User, UserInfo, UserPermission } from '../../api/records';
import type { TextKey } from '../../i18n/keys';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { writeInPlace } from '../root';
import { isGuest } from '../takeOver';
import { getAppState } from './access';

export const getUser = (): User => getAppState().user || {};

/** The stored profile itself, not a copy. Missing fields are added and old forms converted in place. */
export function getUserInfo(): UserInfo {
  const { user } = getAppState();
  if (!user?.info) return {};
  const { info } = user;
  if (!info.goal_tracking_prefs) {
    info.goal_tracking_prefs = {
      minimizedScreens: [],
      goals: { steps: 1000, water: 16 },
      started_workout: false,
      started_nutration: false,
    };
  }
  if (typeof info.goal === 'string') info.goal = [info.goal];
  info.email = user.username;
  return info;
}

export const getUserPublicKey = () => getUser().public_key;
export const getUserPermissions = (): UserPermission => getUser().permission ?? {};

/** Guests are stored as "Guest" until they tell their name. Returns "" for them, and for users without a name. */
export const toldName = ({ name }: UserInfo): string => (name && name !== 'Guest' ? name : '');
export const getUserName = (): string => toldName(getUserInfo());
/** The service knows only these two. */
export const getUserGender = () =>
  (getUserInfo().gender || runtime.userGender || 'male') as 'male' | 'female';

// Rounds to twelve digits first, so that a calculated 11.4999999999999 counts as 11.5.
const toOneDecimal = (value: number | string): number =>
  Math.round(Number((Number(value) * 10).toPrecision(12))) / 10;

export const getUserWeight = (): number => toOneDecimal(getUserInfo().weight || 0);
export const getUserFat = (): number => toOneDecimal(getUserInfo().fat || 0);

/** Not the usual BMI: height is in centimetres, so 24.7 comes out as 0.247. */
export function getUserBMI(): number {
  const { weight, height } = getUserInfo();
  const centimetres = Number(height || 0);
  const kilograms = Number(weight || 0);
  return centimetres && kilograms ? (kilograms / (centimetres * centimetres)) * 100 : 0;
}

export const getUserCountryCode = () => getUserInfo().country_code;
export const getNotificationSystem = () => getUserInfo().notification_system;
export const getUserLastInfoUpdate = () => getUserInfo().last_info_update;

const LEVEL_KEYS: Record<number, TextKey> = {
  1: 'beginner.text',
  2: 'average.text',
  3: 'advanced.text',
  4: 'professional.text',
};

/** Undefined for a level without a name. */
export function getUserLevelText(): string | undefined {
  const key = LEVEL_KEYS[getUserInfo().level || 1];
  return key && services.translate(key);
}

export const getUserInfoProgressImages = (): ProgressImage[] => getUserInfo().progressImages || [];
export const getUserProgressImages = (): ProgressImage[] =>
  getAppState().progressImages || getUserInfoProgressImages();

export const getNewAvatar = () => getAppState().newAvatar;
export const isUserGuest = (): boolean => isGuest(getUser());

export function setGuestName(name: string): void {
  const user = getAppState().user ?? {};
  user.info = user.info ?? {};
  user.info.name = name;
  writeInPlace('appState', 'user', user);
}
