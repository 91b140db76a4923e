import { type Noun, translate } from '../../i18n';

/** What is logged of an exercise; any other type is logged like repetitions. */
export const WEIGHT_RECORD_TYPES = {
  time: 'time',
  weight: 'weight',
  reps: 'reps',
  distance: 'distance',
} as const;

/** A distance is logged as the time that it took. */
export const isDuration = (type?: string): boolean =>
  type === WEIGHT_RECORD_TYPES.time || type === WEIGHT_RECORD_TYPES.distance;

export interface RecordUnit {
  id: string;
  title: string;
  /** Shown beside a value in place of the title, which has only one form. */
  noun?: Noun;
}

/** A function, because the titles depend on the chosen language. */
export const WORKOUT_RECORD_UNITS = (): Record<'KG' | 'LBS' | 'SET' | 'MIN' | 'SEC', RecordUnit> => ({
  KG: { id: 'KG', title: translate('weight.unit.kg') },
  LBS: { id: 'LBS', title: translate('weight.unit.lbs') },
  SET: { id: 'SET', title: translate('weight.unit.reps'), noun: 'rep' },
  MIN: { id: 'MIN', title: translate('VerticalWorkout.min'), noun: 'minute' },
  SEC: { id: 'SEC', title: translate('VerticalWorkout.sec'), noun: 'second' },
});

export function splitSeconds(count: string | number = 0): { mins: number; secs: number } {
  const seconds = Number(count) || 0;
  return { mins: Math.floor(seconds / 60), secs: seconds % 60 };
}
