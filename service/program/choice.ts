import { type Exercise, needsEquipment } from './exercises';
import type { Part } from './groups';

const ALTERNATIVES = 3;

const mainMuscle = ({ muscles: [muscle] }: Exercise) => muscle;
export const isHeld = ({ log }: Exercise): boolean => log === 'Time';

/** Every workout ends with them if there is time. */
export const CORE: readonly string[] = ['Abs', 'Obliques', 'Lower Back'];
export const isCore = (one: Exercise): boolean => CORE.includes(mainMuscle(one));

/**
 * Chooses the exercises of one workout among those that suit the user, without repeating any. `turn` changes all of them
 * but the main lifts. `taken` are those of the warm-up.
 */
export function createChoice(exercises: readonly Exercise[], turn: number, taken: readonly Exercise[]) {
  const used = new Set(taken);
  const isNew = (one: Exercise) => !used.has(one);
  const hasNewMove = ({ move }: Exercise) => ![...used].some((one) => one.move === move);
  const narrowed = (from: readonly Exercise[], isBetter: (one: Exercise) => boolean) =>
    from.some(isBetter) ? from.filter(isBetter) : from;

  /** The best two take turns. */
  function take(from: readonly Exercise[], isMainLift = false): Exercise | undefined {
    const one = from[isMainLift ? 0 : turn % Math.min(from.length, 2)];
    if (one) used.add(one);
    return one;
  }

  const forMuscle = (muscle: string) =>
    exercises.filter((one) => one.kind === 'strength' && mainMuscle(one) === muscle);

  return {
    /** Undefined if the user can do no other exercise for the muscle. */
    strength(muscle: string): Exercise | undefined {
      // Holds are counted in rounds, which only the groups of the core have.
      const all = forMuscle(muscle).filter((one) => isCore(one) || !isHeld(one));
      const before = all.filter((one) => used.has(one) && !taken.includes(one)).length;
      const left = all.filter(isNew);
      // A second exercise may be the first one's move with other equipment or hands, a third one may not.
      const fresh = before < 2 ? narrowed(left, hasNewMove) : left.filter(hasNewMove);
      return take(narrowed(fresh, needsEquipment), before === 0);
    },
    giveBack: (one: Exercise) => void used.delete(one),
    /** One that can be begun at once, without equipment. With `again` also one that the workout has already. */
    light: (muscle: string, again: boolean): Exercise | undefined =>
      take(forMuscle(muscle).filter((one) => !isHeld(one) && !needsEquipment(one) && (again || isNew(one)))),
    cardio(kind: 'fast' | 'steady'): Exercise {
      const all = exercises.filter((one) => one.kind === kind);
      // The program always has some that need no equipment.
      return take(narrowed(narrowed(all, needsEquipment), isNew)) as Exercise;
    },
    /** With alternatives for the same muscle, first those that the workout doesn't have. */
    part(exercise: Exercise, amount: (one: Exercise) => string): Part {
      const others = exercises.filter(
        (one) => one !== exercise && one.kind === exercise.kind && mainMuscle(one) === mainMuscle(exercise),
      );
      return {
        exercise,
        amount: amount(exercise),
        alternatives: [...others.filter(isNew), ...others.filter((one) => !isNew(one))]
          .slice(0, ALTERNATIVES)
          .map((one) => ({ exercise: one, amount: amount(one) })),
      };
    },
  };
}

export type Choice = ReturnType<typeof createChoice>;
