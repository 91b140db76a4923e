import type { MetricValue } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import type { MetricsState } from '../../../store/types';

/** What the store holds of the day, and the goals to it. */
const FIELDS = [
  'workoutsCount',
  'caloriesIntake',
  'caloriesIntakeGoal',
  'stepsValue',
  'stepsGoal',
  'stepsDistance',
  'distanceGoal',
] as const;

type Field = (typeof FIELDS)[number];
export type DayValues = Record<Field, number>;
export type DayRecords = { [Name in Field | 'countedOn']?: unknown };

/** Only these make the day's progress be drawn again. */
export const dayRecordsOf = (metrics: MetricsState): DayRecords =>
  Object.fromEntries([...FIELDS, 'countedOn'].map((field) => [field, metrics[field]]));

/** Today's values, none above its goal. Those of another day are none of today's. */
export function dayValuesOf({ countedOn, ...records }: DayRecords): DayValues {
  const isOfToday = !countedOn || countedOn === dayOf();
  const read = (field: Field): number | undefined => {
    const value = (records[field] as MetricValue | undefined)?.value;
    return value == null ? undefined : Number(value) || 0;
  };
  const goalOf = (field: Field) => read(field) ?? 0;
  const todays = (field: Field, goal?: Field) =>
    isOfToday ? Math.min(read(field) ?? 0, (goal && read(goal)) ?? Number.POSITIVE_INFINITY) : 0;
  return {
    workoutsCount: todays('workoutsCount'),
    caloriesIntake: todays('caloriesIntake', 'caloriesIntakeGoal'),
    caloriesIntakeGoal: goalOf('caloriesIntakeGoal'),
    stepsValue: todays('stepsValue', 'stepsGoal'),
    stepsGoal: goalOf('stepsGoal'),
    stepsDistance: todays('stepsDistance', 'distanceGoal'),
    distanceGoal: goalOf('distanceGoal'),
  };
}

export interface Sources {
  records: DayRecords;
  /** With a new one everything counts from nothing. */
  day: string;
  /** As last read from the phone's health store; the distance in kilometres. */
  liveSteps: number;
  liveDistance: number;
}

export type Shown = Sources & { values: DayValues };

/** The store or the live reading: whichever has changed last shows, and of both at once the store. */
export function showLatest(shown: Shown | undefined, now: Sources): Shown {
  if (shown?.records !== now.records || shown.day !== now.day)
    return { ...now, values: dayValuesOf(now.records) };
  if (shown.liveSteps === now.liveSteps && shown.liveDistance === now.liveDistance) return shown;
  const live = { stepsValue: now.liveSteps, stepsDistance: now.liveDistance };
  return { ...now, values: { ...shown.values, ...live } };
}
