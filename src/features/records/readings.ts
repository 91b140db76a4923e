import type { SetRecord } from '../../api/records';
import {
  isDuration,
  type RecordUnit,
  splitSeconds,
  WEIGHT_RECORD_TYPES,
  WORKOUT_RECORD_UNITS,
} from './recordUnits';

/** A stored set in the form in which it is shown. */
export interface SetReading {
  id: string;
  setNumber?: number;
  /** In the order of drawing. */
  reps: { unit: RecordUnit; value?: string | number | null }[];
}

function repsOf({ set_type, set_count, set_weight }: SetRecord, isRTL: boolean): SetReading['reps'] {
  const { KG, MIN, SEC, SET } = WORKOUT_RECORD_UNITS();
  if (isDuration(set_type)) {
    const { mins, secs } = splitSeconds(set_count);
    const clock = [
      { unit: MIN, value: mins },
      { unit: SEC, value: secs },
    ];
    return isRTL ? clock.reverse() : clock;
  }
  const reps = { unit: SET, value: set_count };
  return set_type === WEIGHT_RECORD_TYPES.weight ? [reps, { unit: KG, value: set_weight }] : [reps];
}

export const readingsOf = (sets: SetRecord[], isRTL: boolean): SetReading[] =>
  sets.map((set) => ({
    id: `${set.signature}${set.set_number}`,
    setNumber: set.set_number,
    reps: repsOf(set, isRTL),
  }));
