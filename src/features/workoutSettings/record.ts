import { normalizeUserLevel } from '../../helpers/trainingLevel';
import { type Duration, durationOf, TRAINING_TARGETS } from '../../helpers/trainingTargets';
import { State } from '../../store/state';

type ProgramInputs = ReturnType<typeof State.getWorkoutInfoFromUserInfo>;

/** The profile fields from which the service builds the workout program. */
export interface WorkoutSettingsRecord extends Omit<ProgramInputs, 'weekDaysNumbers' | 'workout_presets'> {
  /** 1 is Saturday. In the order in which the user chose them. */
  weekDaysNumbers?: number[];
  /** The training style, if it isn't the usual one. */
  workout_presets?: string[];
  orient_status?: 'new' | 'finished' | 'skipped';
  /** Only in the copy of a settings screen: the reminder to save. Null removes it, undefined leaves it as it is. */
  next_workout?: Date | null;
}

/** A copy of the stored settings, with the level from 1 to 4. */
export function readSettings(): WorkoutSettingsRecord {
  const inputs = State.getWorkoutInfoFromUserInfo();
  return {
    ...inputs,
    duration: inputs.duration ?? durationOf(inputs.training_target),
    weekDaysNumbers: State.getUserInfo().weekDaysNumbers,
  };
}

/** Like `readSettings`, but replaces the goal "Performance" of older profiles, which is no longer offered. */
export function readOfferedSettings(): WorkoutSettingsRecord {
  const stored = readSettings();
  if (stored.goal?.[0] !== 'Performance') return stored;
  return { ...stored, goal: ['Losing Fat'], modes: ['high_intensity'] };
}

/** For a settings screen, whose slider has the level from 25 to 100. */
export const toEdit = (info: WorkoutSettingsRecord): WorkoutSettingsRecord => ({
  ...info,
  level: normalizeUserLevel(info.level),
});

/** The part of a screen's copy that is stored and sent. The reminder is saved separately. */
export const toSave = ({ next_workout: _, ...info }: WorkoutSettingsRecord): WorkoutSettingsRecord => ({
  ...info,
  training_target: TRAINING_TARGETS[info.duration as Duration] ?? info.training_target,
  level: info.level && normalizeUserLevel(info.level, false),
});
