import { nounAfter } from '../i18n/counting';
import { Dict } from '../i18n/Dict';
import { getIndianNumber } from '../i18n/digits';
import type { TextKey } from '../i18n/keys';
import { translate } from '../i18n/translate';
import { direction } from '../platform/direction';
import { getUserInfo } from '../store/state/user';
import { TRAINING_TARGETS } from './trainingTargets';

const DURATIONS = new Map([
  ['short', { minutes: [25, 40], arabic: 'قصيرة', english: 'Short' }],
  ['medium', { minutes: [41, 60], arabic: 'متوسطة', english: 'Medium' }],
  ['long', { minutes: [61, 90], arabic: 'طويلة', english: 'Long' }],
]);

/** "41-60" and the unit. Arabic reads the range from the right. */
export function workoutDuration(code: string, unit: string): string | undefined {
  const minutes = DURATIONS.get(code)?.minutes;
  if (!minutes) return undefined;
  const range = direction.isRightToLeft() ? [...minutes].reverse() : minutes;
  return `${range.join('-')} ${unit}`;
}

/** The same in the reader's digits. Arabic ones run from the right by themselves, so the range is turned back. */
export function shownWorkoutDuration(code: string): string | undefined {
  const [, most] = DURATIONS.get(code)?.minutes ?? [0, 0];
  const text = workoutDuration(code, nounAfter(most, 'minute'));
  return direction.isRightToLeft() ? getIndianNumber(text?.replace(/(\d+)-(\d+)/, '$2-$1')) : text;
}

export function translateWorkoutDuration(code: string): string {
  const duration = DURATIONS.get(code);
  return direction.isRightToLeft() ? (duration?.arabic ?? '') : (duration?.english ?? code);
}

const PERIODS = new Map<string, string>([
  [TRAINING_TARGETS.short, '25 - 40'],
  [TRAINING_TARGETS.medium, '41 - 60'],
  [TRAINING_TARGETS.long, '61 - 90'],
]);

/** The minutes of a workout, by the user's answer. */
export const getWorkoutPeriod = (): string => PERIODS.get(getUserInfo().training_target ?? '') ?? '25 - 40';

export const getUserLevel = (): string => Dict.TranslateUserProgramLevel(getUserInfo().level || 1);

const PROFILE_LEVELS: TextKey[] = [
  'first.level.text',
  'second.level.text',
  'third.level.text',
  'fouth.level.text',
  'fifth.level.text',
  'sixth.level.text',
  'seventh.level.text',
  'eight.level.text',
  'ninth.level.text',
  'tenth.level.text',
  'eleven.level.text',
  'tweleve.level.text',
  'thirteen.level.text',
  'fourteen.level.text',
  'fifteen.level.text',
];

/** The title of a level of the points game. */
export function getProfileLevelText(level: number): string | undefined {
  const key = PROFILE_LEVELS[level - 1];
  return key && translate(key);
}
