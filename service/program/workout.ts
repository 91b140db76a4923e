import { type ExerciseGroup, type PlanSection, SECTION_IDS } from '../../src/api/records';
import type { Duration } from '../../src/helpers/trainingTargets';
import type { Language } from '../words';
import { amountsFor } from './amounts';
import { type Block, blocksFor, CORE_REST } from './blocks';
import { type Choice, CORE, createChoice, isCore } from './choice';
import type { DayType } from './dayTypes';
import { type Exercise, exerciseById } from './exercises';
import { finishWith } from './finish';
import { clock, groupsIn, section } from './groups';
import type { Wishes } from './wishes';

/**
 * Minutes that a workout takes for beginners in the first phase, and for the highest level in the last one. The profile
 * promises 25 to 40, 41 to 60 or 61 to 90.
 */
const MINUTES: Record<Duration, readonly [first: number, last: number]> = {
  short: [28, 38],
  medium: [45, 58],
  long: [66, 87],
};
/** The steps from the first of these minutes to the last: three levels and two phases. */
const STEPS = 5;

/** Minutes of an EMOM or AMRAP: a multiple of its three exercises, of which each begins with a minute. */
const FINISH: Record<Duration, number> = { short: 6, medium: 9, long: 12 };
const TABATA = 4;
/** Minutes. It isn't worth beginning with less. */
const SHORTEST_CARDIO = 5;

/** Of each exercise, at least. */
const SETS = 3;

/** Seconds. */
const WARM_UP = 30;
const STRETCH = 40;

/** Jumping jacks and a plank. */
const DEMO = [71, 81];

/** Puts the main part between the easy moves and the stretches of its day. */
export function wholeWorkout(
  { warmUp, stretches }: DayType,
  main: ExerciseGroup[],
  language: Language,
  rounds = 2,
): PlanSection[] {
  const groups = groupsIn(language);
  const parts = (ids: readonly number[], seconds: number) =>
    ids.map((id) => ({ exercise: exerciseById(id), amount: clock(seconds) }));
  return [
    section(SECTION_IDS.warmUp, 'تسخين', [groups.circuit(parts(warmUp, WARM_UP), rounds, 0)]),
    section(SECTION_IDS.main, 'التمرين الرئيسي', main),
    section(SECTION_IDS.coolDown, 'بعد التمرين', [groups.once(parts(stretches, STRETCH))]),
  ];
}

export interface WorkoutPlan {
  type: DayType;
  wishes: Wishes;
  /** From 1. A phase keeps its exercises, so that the weights can grow. */
  phase: number;
  /** How many workouts of this type the week has had. They only share their main lifts. */
  repeat: number;
  language: Language;
}

/** The most important exercises, as many as there is time for. */
function chooseFor(seconds: number, { type, wishes }: WorkoutPlan, choice: Choice): Exercise[] {
  const { secondsOf, restAfter } = amountsFor(wishes, 1);
  const restOf = (one: Exercise) =>
    isCore(one) ? CORE_REST / 2 : wishes.isBackToBack ? wishes.goal.heavy.rest / 2 : restAfter(one);
  const chosen: Exercise[] = [];
  let left = seconds;
  // More for the core rather than a fifth set of dips, if there is little that the user can do.
  for (const muscle of [...type.muscles, ...CORE, 'Abs']) {
    const one = choice.strength(muscle);
    if (!one) continue;
    left -= SETS * (secondsOf(one) + restOf(one));
    if (left < 0) {
      choice.giveBack(one);
      break;
    }
    chosen.push(one);
  }
  return chosen;
}

/** Adds sets, from the first exercise on, while there is time. Tells how many seconds are left in the end. */
function fill(blocks: readonly Block[], seconds: number, prefersSets: boolean) {
  const sets = blocks.map(() => SETS);
  let left = seconds - blocks.reduce((sum, block) => sum + SETS * block.seconds, 0);
  const addOne = () => {
    for (const [i, block] of blocks.entries()) {
      if (block.seconds > left) return;
      sets[i] += 1;
      left -= block.seconds;
    }
  };
  addOne();
  if (prefersSets || left < SHORTEST_CARDIO * 60) addOne();
  return { groups: blocks.map((block, i) => block.inSets(sets[i])), left };
}

/** Minutes of the part that gets the heart going. Who builds muscle needs the time for sets. */
function finishMinutes({ finish }: DayType, { duration, goal, style }: Wishes): number {
  if (goal.buildsMuscle && (style || duration === 'short')) return 0;
  if (finish === 'tabata') return TABATA;
  return goal.buildsMuscle ? FINISH.short : FINISH[duration];
}

/** A workout of the program: sets, then something for the heart, and cardio for whatever time is left. */
export function createWorkout(plan: WorkoutPlan): PlanSection[] {
  const { type, wishes, phase, repeat, language } = plan;
  const { duration, level, goal } = wishes;
  const choice = createChoice(wishes.exercises, phase - 1 + repeat, type.warmUp.map(exerciseById));

  const finish = finishMinutes(type, wishes);
  const [first, last] = MINUTES[duration];
  const secondsIn = (steps: number) =>
    (first + ((last - first) * steps) / STEPS - finish) * 60 -
    2 * WARM_UP * type.warmUp.length -
    STRETCH * type.stretches.length;

  // Each level has more exercises, each phase more sets of them.
  const forSets = type.hasCardio ? 1 / 2 : 1;
  const exercises = chooseFor(secondsIn(level - 1) * forSets, plan, choice);
  const end = finish ? [finishWith(type.finish, finish, type, choice, language)] : [];
  const seconds = secondsIn(level - 1 + phase - 1);
  // Five sets are too many for somebody who has just begun.
  const prefersSets = Boolean(goal.buildsMuscle) && level + phase > 2;
  const { groups, left } = fill(blocksFor(plan, choice)(exercises), seconds * forSets, prefersSets);
  const cardio = Math.floor((left + seconds * (1 - forSets)) / 60);
  if (cardio >= SHORTEST_CARDIO)
    end.push(groupsIn(language).once([choice.part(choice.cardio('steady'), () => clock(cardio * 60))]));
  return wholeWorkout(type, [...groups, ...end], language);
}

/** Two steps of 20 seconds: the app promises new members that their first workout takes 40. */
export function createDemo({ exercises }: Wishes, language: Language): PlanSection[] {
  const choice = createChoice(exercises, 0, []);
  const parts = DEMO.map((id) => choice.part(exerciseById(id), () => '00:20'));
  return [section(SECTION_IDS.main, 'التمرين الرئيسي', [groupsIn(language).once(parts)])];
}
