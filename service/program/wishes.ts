import type { UserInfo } from '../../src/api/records';
import { normalizeUserLevel } from '../../src/helpers/trainingLevel';
import { DURATIONS, type Duration, durationOf } from '../../src/helpers/trainingTargets';
import { AT_HAND, EXERCISES, type Exercise, needsEquipment } from './exercises';

/** What a goal asks of each set. Rests are in seconds. */
export interface Goal {
  /** With weights, for the large muscles: legs, chest and back. */
  heavy: { reps: number; rest: number };
  light: { reps: number; rest: number };
  buildsMuscle?: boolean;
}

const LOSING_FAT: Goal = { heavy: { reps: 12, rest: 45 }, light: { reps: 15, rest: 45 } };
const GOALS: Record<string, Goal> = {
  'Losing Fat': LOSING_FAT,
  'Build Muscle': {
    heavy: { reps: 10, rest: 90 },
    light: { reps: 12, rest: 60 },
    buildsMuscle: true,
  },
  Performance: { heavy: { reps: 12, rest: 60 }, light: { reps: 12, rest: 45 } },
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
  /** The training style, if it isn't the main program. */
  style?: string;
}

const exercisesFor = (level: number, tools: readonly string[] | 'all'): Exercise[] =>
  EXERCISES.filter(
    (one) =>
      one.level <= level &&
      (tools === 'all' || one.tools.every((tool) => AT_HAND.includes(tool) || tools.includes(tool))),
  );

export function wishesOf({ workout_presets: [style] = [], ...info }: UserInfo): Wishes {
  const level = normalizeUserLevel(info.level, false);
  // A gym has everything, whatever the user has at home.
  const exercises = exercisesFor(level, info.place === 'gym' ? 'all' : (info.tools ?? []));
  const hasWeights = exercises.some((one) => one.kind === 'strength' && needsEquipment(one));
  return {
    exercises,
    level,
    goal: GOALS[[info.goal].flat()[0] ?? ''] ?? LOSING_FAT,
    duration:
      DURATIONS.find((duration) => duration === info.duration) ??
      durationOf(info.training_target) ??
      'medium',
    isBackToBack: info.modes?.includes('high_intensity') ?? false,
    style: hasWeights ? style : undefined,
  };
}
