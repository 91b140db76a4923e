import { normalizeUserLevel } from '../../helpers/trainingLevel';
import { type Duration, durationOf, TRAINING_TARGETS } from '../../helpers/trainingTargets';
import { State } from '../../store/state';

type ProgramInputs = ReturnType<typeof State.getWorkoutInfoFromUserInfo>;

/** What the service builds the workout program from: fields of the profile. */
export interface WorkoutSettingsRecord extends Omit<ProgramInputs, 'weekDaysNumbers' | 'workout_presets'> {
  /** Day 1 is a Saturday; in the order of picking. */
  weekDaysNumbers?: number[];
  /** The training style, if it isn't the usual one. */
  workout_presets?: string[];
  orient_status?: 'new' | 'finished' | 'skipped';
  /** Only in a settings screen's copy: the reminder that it will save, null for none. */
  next_workout?: Date | null;
}

/** The stored settings in a record of their own, the level from 1 to 4. */
export function readSettings(): WorkoutSettingsRecord {
  const inputs = State.getWorkoutInfoFromUserInfo();
  return {
    ...inputs,
    duration: inputs.duration ?? durationOf(inputs.training_target),
    weekDaysNumbers: State.getUserInfo().weekDaysNumbers,
  };
}

/** The same in today's words: one goal of older profiles is no longer offered. */
export function readOfferedSettings(): WorkoutSettingsRecord {
  const stored = readSettings();
  if (stored.goal?.[0] !== 'Performance') return stored;
  return { ...stored, goal: ['Losing Fat'], modes: ['high_intensity'] };
}

/** For a screen, whose slider moves the level from 25 to 100. */
export const toEdit = (info: WorkoutSettingsRecord): WorkoutSettingsRecord => ({
  ...info,
  level: normalizeUserLevel(info.level),
});

/** What is stored and sent of a screen's copy; the reminder goes a way of its own. */
export const toSave = ({ next_workout: _, ...info }: WorkoutSettingsRecord): WorkoutSettingsRecord => ({
  ...info,
  training_target: TRAINING_TARGETS[info.duration as Duration] ?? info.training_target,
  level: info.level && normalizeUserLevel(info.level, false),
});
