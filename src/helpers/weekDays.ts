import type { TextKey } from '../i18n/keys';
import { translate } from '../i18n/translate';
import { weekDayOf } from '../platform/dates';

// The week starts on Saturday, day 1. A training-day array has a 1 for each training day.

const SHORT_NAMES: TextKey[] = [
  'days.1.name',
  'days.2.name',
  'days.3.name',
  'days.4.name',
  'days.5.name',
  'days.6.name',
  'days.7.name',
];
const FULL_NAMES: TextKey[] = ['day.sat', 'day.sun', 'day.mon', 'day.tue', 'day.wed', 'day.thu', 'day.fri'];
const ORDINALS: TextKey[] = [
  'day.1',
  'day.2',
  'day.3',
  'day.4',
  'day.5',
  'day.6',
  'day.7',
  'day.8',
  'day.9',
  'day.10',
];

const textAt = (keys: TextKey[], number: number): string | undefined =>
  keys[number - 1] && translate(keys[number - 1]);

export const getDayName = (day: number): string | undefined => textAt(SHORT_NAMES, day);
export const getFullDayName = (day: number): string | undefined => textAt(FULL_NAMES, day);

/** "First", "second" and so on up to 10; other numbers are returned as they are. */
export const getDayLiteralOrder = (position: number): string | number =>
  textAt(ORDINALS, position) ?? position;

/** A list without a number above 1 counts as a training-day array and is returned as it is. */
export function convertWeekDaysToBinaryArray(days: number[] = []): number[] {
  if (!Array.isArray(days)) return [];
  if (!days.some((day) => day > 1)) return days;
  return Array.from({ length: 7 }, (_, slot) => (days.includes(slot + 1) ? 1 : 0));
}

/** The array has to start with Saturday. A list of day numbers is returned as it is. */
export function convertWeekDaysToNumbers(days: number[] = []): number[] {
  if (days?.length !== 7 || days.some((day) => day > 1)) return days;
  return days.flatMap((isTraining, slot) => (isTraining === 1 ? [slot + 1] : []));
}

/** Rotates an array that starts with Saturday so that it starts with today. Changes the array itself. */
export function shift_schd(days: number[]): number[] {
  if (!days.length) return [];
  days.push(...days.splice(0, (weekDayOf() - 1) % days.length));
  return days;
}
