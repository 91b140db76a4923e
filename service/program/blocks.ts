import type { ExerciseGroup } from '../../src/api/records';
import { amountsFor, bySize } from './amounts';
import { type Choice, isCore } from './choice';
import type { Exercise } from './exercises';
import { groupsIn } from './groups';
import type { WorkoutPlan } from './workout';

/** Seconds. */
export const CORE_REST = 30;

/** Exercises that are trained together, and the seconds that each set of them takes. */
export interface Block {
  seconds: number;
  inSets: (sets: number) => ExerciseGroup;
}

/** Joins the chosen exercises as the user wants to train: in separate sets or in supersets. */
export function blocksFor({ wishes, phase, language }: WorkoutPlan, choice: Choice) {
  const groups = groupsIn(language);
  const { secondsOf, restAfter, amount, amountInSets } = amountsFor(wishes, phase);

  const alone = (one: Exercise): Block => ({
    seconds: secondsOf(one) + restAfter(one),
    inSets: (sets) => groups.sets({ ...choice.part(one, amountInSets(sets)), rest: restAfter(one) }, sets),
  });
  const together = (mode: 'superset' | 'circuit', all: readonly Exercise[], rest: number): Block => ({
    seconds: all.reduce((sum, one) => sum + secondsOf(one), rest),
    inSets: (sets) => {
      const parts = all.map((one) => choice.part(one, amount));
      return groups[mode](parts, sets, rest);
    },
  });
  /** The most important ones first: they are for different muscles, of which one rests while the other works. */
  const supersets = (lifts: readonly Exercise[]) =>
    Array.from({ length: Math.ceil(lifts.length / 2) }, (_, i) => lifts.slice(2 * i, 2 * i + 2).sort(bySize))
      .sort(([one], [other]) => bySize(one, other))
      .map((pair) => (pair[1] ? together('superset', pair, wishes.goal.heavy.rest) : alone(pair[0])));

  return (exercises: readonly Exercise[]): Block[] => {
    const lifts = exercises.filter((one) => !isCore(one));
    const core = exercises.filter(isCore);
    return [
      ...(wishes.isBackToBack ? supersets(lifts) : [...lifts].sort(bySize).map(alone)),
      ...(core.length ? [together('circuit', core, CORE_REST)] : []),
    ];
  };
}
