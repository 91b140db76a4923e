/*
 * Builds the options for workout duration and intensity out of stored values and translation keys.
 */
import { DURATIONS } from '../../helpers/trainingTargets';
import type { TextKey } from '../../i18n';

/**
 * Derived from `DURATIONS`, so a value added there becomes an option as well. `satisfies` has the
 * compiler check that the key built from it is a `TextKey`.
 */
export const DURATION_CHOICES = DURATIONS.map((value) => ({
  value,
  summary: `Chat.Workout.Time.${value}` satisfies TextKey as TextKey,
}));

interface Intensity {
  id: string;
  /** Stored in the profile's `modes`. */
  value: string;
  key: 'modes';
  event: string;
  title: TextKey;
  desc: TextKey;
}

export const INTENSITIES: readonly Intensity[] = [
  {
    id: 'regular_set',
    value: 'low_intensity',
    key: 'modes',
    event: 'low',
    title: 'advanced.workout.level.low.text',
    desc: 'workout.lowLevel.des',
  },
  {
    id: 'super_set',
    value: 'high_intensity',
    key: 'modes',
    event: 'high',
    title: 'advanced.workout.level.high.text',
    desc: 'workout.highLevel.des',
  },
];
