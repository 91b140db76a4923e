import type { TextKey } from '../../../i18n';
import { isHasRequiredTool } from '../../../store/state/programInputs';
import type { WorkoutSettingsRecord } from '../record';

type KeyStem =
  | 'advanced.workout.settings.main.program'
  | 'advanced.workout.settings.push.pull.leg'
  | 'advanced.workout.settings.pro.split'
  | 'advanced.workout.settings.classic.program'
  | 'advanced.workout.settings.upper.lower';

/** A training style: how the muscles are spread over the week. */
export interface TrainingStylePreset {
  id: number;
  /** Stored in the profile's `workout_presets`. */
  value: string;
  key: 'workout_presets';
  /** Its name in the analytics. */
  event: string;
  title: TextKey;
  description: TextKey;
  fullDescription: { title: TextKey; points: TextKey[] };
  /** Whether it needs real equipment at home. */
  tools: boolean;
  /** Numbers of days a week that it works with. Empty if all do. */
  days: number[];
}

const preset = (
  id: number,
  value: string,
  event: string,
  stem: KeyStem,
  days: number[] = [],
): TrainingStylePreset => ({
  id,
  value,
  key: 'workout_presets',
  event,
  title: `${stem}.text`,
  description: `${stem}.description`,
  fullDescription: {
    title: `${stem}.full.description.title`,
    points: [`${stem}.points.number.one`, `${stem}.points.number.two`, `${stem}.points.number.three`],
  },
  tools: true,
  days,
});

/** The usual style. The profile stores it as an empty `workout_presets`. */
export const HYBRID = 'hybrid';

export const PRESETS: TrainingStylePreset[] = [
  preset(246, HYBRID, 'hybrid', 'advanced.workout.settings.main.program'),
  preset(222, 'push_pull_legs', 'pushpull', 'advanced.workout.settings.push.pull.leg'),
  preset(223, 'pro_split', 'prosplit', 'advanced.workout.settings.pro.split', [5, 6]),
  preset(228, 'classic', 'classic', 'advanced.workout.settings.classic.program'),
  preset(230, 'upper_lower', 'upperlower', 'advanced.workout.settings.upper.lower'),
];

export const isNamedStyle = (style?: string): boolean =>
  style !== HYBRID && PRESETS.some(({ value }) => value === style);

/** Whether a style works with so many days a week. */
export const allowsDays = (style: string, days: number): boolean => {
  const allowed = PRESETS.find(({ value }) => value === style)?.days ?? [];
  return !allowed.length || allowed.includes(days);
};

export type StepId = 'DAYS' | 'TOOLS' | 'WORKOUT_LEVEL';

/**
 * The first step that the style still needs. "WORKOUT_LEVEL", the intensity, is the last one: nothing else is missing.
 */
export function onSelectAdvancedWorkoutProgram(
  preset: Partial<TrainingStylePreset>,
  userInfo: WorkoutSettingsRecord,
): StepId {
  const { days, weekDaysNumbers, place } = userInfo;
  if (preset.days?.length && !(preset.days.includes(days) && days === weekDaysNumbers?.length)) return 'DAYS';
  return preset.tools && place === 'home' && !isHasRequiredTool(userInfo) ? 'TOOLS' : 'WORKOUT_LEVEL';
}
