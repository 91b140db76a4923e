/*
 * Words the lengths and levels of workouts for display. Lengths are looked up by a code in one
 * table; levels come from the user's profile or from the caller. The writing direction decides on
 * the order of a range and on the language of a length's name.
 */
import { nounAfter } from '../i18n/counting';
import { Dict } from '../i18n/Dict';
import { getIndianNumber } from '../i18n/digits';
import type { TextKey } from '../i18n/keys';
import { translate } from '../i18n/translate';
import { direction } from '../platform/direction';
import { getUserInfo } from '../store/state/user';
import { type Duration, durationOf } from './trainingTargets';

interface Length {
  minutes: [number, number];
  arabic: string;
  english: string;
}

const LENGTHS: Record<Duration, Length> = {
  short: { minutes: [25, 40], arabic: 'قصيرة', english: 'Short' },
  medium: { minutes: [41, 60], arabic: 'متوسطة', english: 'Medium' },
  long: { minutes: [61, 90], arabic: 'طويلة', english: 'Long' },
};
/**
 * The wider type makes callers deal with codes that the table doesn't have.
 */
const lengthOf = (code: string) => (LENGTHS as Partial<Record<string, Length>>)[code];

/** "41-60" with the unit. In right-to-left layouts the range is reversed. */
export function workoutDuration(code: string, unit: string): string | undefined {
  const minutes = lengthOf(code)?.minutes;
  if (!minutes) return undefined;
  // `reverse` works in place, so it gets a copy; otherwise each call would turn the shared pair in
  // `LENGTHS` round again.
  const range = direction.isRightToLeft() ? [...minutes].reverse() : minutes;
  return `${range.join('-')} ${unit}`;
}

/**
 * `workoutDuration` in the user's digits. Arabic digits are laid out from the right anyway, so the range isn't
 * reversed.
 */
export function shownWorkoutDuration(code: string): string | undefined {
  // The upper limit decides on the form of the noun: for "41-60" it is the one that goes with 60.
  const [, most] = lengthOf(code)?.minutes ?? [0, 0];
  const text = workoutDuration(code, nounAfter(most, 'minute'));
  // Undoes the reversal by `workoutDuration`: "60-41" becomes "41-60" before the digits are
  // replaced.
  return direction.isRightToLeft() ? getIndianNumber(text?.replace(/(\d+)-(\d+)/, '$2-$1')) : text;
}

export function translateWorkoutDuration(code: string): string {
  const duration = lengthOf(code);
  // An unknown code gives "" in right-to-left layouts and is shown as it is in the others.
  return direction.isRightToLeft() ? (duration?.arabic ?? '') : (duration?.english ?? code);
}

/** The minutes that the user has chosen for a workout. */
export const getWorkoutPeriod = (): string =>
  LENGTHS[durationOf(getUserInfo().training_target) ?? 'short'].minutes.join(' - ');

/**
 * A missing level and 0 both count as level 1.
 */
export const getUserLevel = (): string => Dict.TranslateUserProgramLevel(getUserInfo().level || 1);

/**
 * The order matters: the title of level 1 comes first, and a level's index is one lower than its
 * number.
 */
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

/** The title of a level by points. */
export function getProfileLevelText(level: number): string | undefined {
  // Levels outside 1 to 15 find no key and give undefined.
  const key = PROFILE_LEVELS[level - 1];
  return key && translate(key);
}
