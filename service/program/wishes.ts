import type { UserInfo } from '../../src/api/records';
import { normalizeUserLevel } from '../../src/helpers/trainingLevel';
import { DURATIONS, type Duration, durationOf } from '../../src/helpers/trainingTargets';
import { AT_HAND, EXERCISES, type Exercise, needsEquipment } from './exercises';

/** What a goal asks of each set. Rests are in seconds. */
export interface Goal {
  /** For the large muscles: legs, chest and back. */
  large: { reps: number; rest: number };
  small: { reps: number; rest: number };
  /** Short workouts need all their time for the sets. */
  skipsFinishIfShort?: boolean;
}

const LOSING_FAT: Goal = { large: { reps: 12, rest: 45 }, small: { reps: 15, rest: 45 } };
const GOALS: Record<string, Goal> = {
  'Losing Fat': LOSING_FAT,
  'Build Muscle': {
    large: { reps: 10, rest: 90 },
    small: { reps: 12, rest: 75 },
    skipsFinishIfShort: true,
  },
  Performance: { large: { reps: 12, rest: 60 }, small: { reps: 12, rest: 45 } },
};

/** What a workout is built from. */
export interface Wishes {
  /** The exercises for which the user has the equipment and the level. */
  exercises: readonly Exercise[];
  /** 1 to 4. */
  level: number;
  goal: Goal;
  duration: Duration;
  /** Supersets in place of separate sets. */
  isBackToBack: boolean;
}

export const exercisesFor = (level: number, tools: readonly string[] | 'all'): Exercise[] =>
  EXERCISES.filter(
    (one) =>
      one.level <= level &&
      (tools === 'all' || one.tools.every((tool) => AT_HAND.includes(tool) || tools.includes(tool))),
  );

export function wishesOf(info: UserInfo): Wishes {
  const level = normalizeUserLevel(info.level, false);
  return {
    // A gym has everything, whatever the user has at home.
    exercises: exercisesFor(level, info.place === 'gym' ? 'all' : (info.tools ?? [])),
    level,
    goal: GOALS[[info.goal].flat()[0] ?? ''] ?? LOSING_FAT,
    duration:
      DURATIONS.find((duration) => duration === info.duration) ??
      durationOf(info.training_target) ??
      'medium',
    isBackToBack: info.modes?.includes('high_intensity') ?? false,
  };
}

/** The training style, if it isn't the main program. All of them need weights. */
export const styleOf = ({ workout_presets: [style] = [] }: UserInfo, { exercises }: Wishes) =>
  exercises.some((one) => one.kind === 'strength' && needsEquipment(one)) ? style : undefined;
