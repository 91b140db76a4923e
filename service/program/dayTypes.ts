import type { MovementName } from '../content/clips';
import type { Words } from '../words';

/** How a workout ends if there is time for something that gets the heart going: see `groups.ts`. */
export type Finish = 'amrap' | 'emom' | 'tabata';

export interface DayType {
  name: Words;
  /** What its picture shows. */
  movement: MovementName;
  /**
   * Main muscles, an exercise for each, from the most important to the one that only long workouts have. The muscles of
   * the core follow in all of them.
   */
  muscles: readonly string[];
  /** Exercises by id. */
  warmUp: readonly number[];
  stretches: readonly number[];
  finish: Finish;
  /** Half of the time is for walking, running or riding. Other days only have that if there is time left. */
  hasCardio?: boolean;
}

const [JACKS, ARM_CIRCLES, HIGH_KNEES, BIRD_DOG, CAT_AND_COW] = [71, 72, 92, 93, 97];
const [HAMSTRINGS, QUADS, CHILDS_POSE, CHEST, SIDE] = [98, 99, 100, 132, 133];

const WHOLE = {
  warmUp: [JACKS, ARM_CIRCLES, HIGH_KNEES],
  stretches: [QUADS, HAMSTRINGS, CHILDS_POSE, CHEST],
};
const LEGS = { warmUp: [JACKS, HIGH_KNEES, BIRD_DOG], stretches: [QUADS, HAMSTRINGS, CHILDS_POSE] };
const FRONT = { warmUp: [JACKS, ARM_CIRCLES, CAT_AND_COW], stretches: [CHEST, SIDE, CHILDS_POSE] };
const BACK = { warmUp: [ARM_CIRCLES, CAT_AND_COW, BIRD_DOG], stretches: [CHILDS_POSE, SIDE, CHEST] };
const CORE = { warmUp: [JACKS, CAT_AND_COW, HIGH_KNEES], stretches: [CAT_AND_COW, SIDE, CHILDS_POSE] };

const day = (
  name: Words,
  movement: MovementName,
  muscles: string,
  around: Pick<DayType, 'warmUp' | 'stretches'>,
  finish: Finish,
): DayType => ({ name, movement, muscles: muscles.split(', '), ...around, finish });

export const DAY_TYPES = {
  full: day(
    ['Full body', 'الجسم كله'],
    'deadlift',
    'Quadriceps, Back, Chest, Hamstrings, Shoulders, Abs, Glutes, Triceps, Biceps, Quadriceps, Back, Calves',
    WHOLE,
    'emom',
  ),
  legsAndCore: day(
    ['Legs and core', 'الأرجل والبطن'],
    'squat',
    'Quadriceps, Hamstrings, Abs, Glutes, Obliques, Quadriceps, Abs, Calves, Quadriceps, Hamstrings',
    LEGS,
    'tabata',
  ),
  chestAndArms: day(
    ['Chest and arms', 'الصدر والذراعين'],
    'pushUp',
    'Chest, Triceps, Biceps, Chest, Triceps, Biceps, Chest, Triceps',
    FRONT,
    'amrap',
  ),
  backAndShoulders: day(
    ['Back and shoulders', 'الظهر والأكتاف'],
    'row',
    'Back, Shoulders, Back, Shoulders, Posterior deltoid, Back, Shoulders, Lower Back',
    BACK,
    'amrap',
  ),
  cardioAndCore: {
    ...day(['Cardio and core', 'الكارديو والبطن'], 'run', 'Abs, Obliques, Lower Back, Abs', CORE, 'tabata'),
    hasCardio: true,
  },
  upper: day(
    ['Upper body', 'الجزء العلوي'],
    'press',
    'Back, Chest, Shoulders, Triceps, Biceps, Back, Chest, Shoulders, Triceps, Biceps',
    FRONT,
    'amrap',
  ),
  lower: day(
    ['Lower body', 'الجزء السفلي'],
    'lunge',
    'Quadriceps, Hamstrings, Glutes, Calves, Quadriceps, Quadriceps, Hamstrings',
    LEGS,
    'tabata',
  ),
  push: day(
    ['Push', 'الدفع'],
    'press',
    'Chest, Shoulders, Triceps, Chest, Shoulders, Triceps, Chest',
    FRONT,
    'amrap',
  ),
  pull: day(
    ['Pull', 'السحب'],
    'row',
    'Back, Biceps, Back, Posterior deltoid, Biceps, Back, Biceps, Back',
    BACK,
    'amrap',
  ),
  legs: day(
    ['Legs', 'الأرجل'],
    'squat',
    'Quadriceps, Hamstrings, Glutes, Calves, Quadriceps, Quadriceps, Hamstrings',
    LEGS,
    'tabata',
  ),
  chestAndTriceps: day(
    ['Chest and triceps', 'الصدر والترايسبس'],
    'benchPress',
    'Chest, Triceps, Chest, Triceps, Chest, Triceps, Chest',
    FRONT,
    'amrap',
  ),
  backAndBiceps: day(
    ['Back and biceps', 'الظهر والبايسبس'],
    'row',
    'Back, Biceps, Back, Biceps, Back, Biceps, Back',
    BACK,
    'amrap',
  ),
  legsAndCalves: day(
    ['Legs and calves', 'الأرجل والسمانة'],
    'squat',
    'Quadriceps, Hamstrings, Calves, Glutes, Quadriceps, Quadriceps, Hamstrings',
    LEGS,
    'tabata',
  ),
  shouldersAndCore: day(
    ['Shoulders and core', 'الأكتاف والبطن'],
    'press',
    'Shoulders, Abs, Shoulders, Posterior deltoid, Obliques, Shoulders, Abs, Shoulders',
    FRONT,
    'amrap',
  ),
  chest: day(['Chest', 'الصدر'], 'pushUp', 'Chest, Chest, Chest, Chest, Chest', FRONT, 'amrap'),
  back: day(['Back', 'الظهر'], 'row', 'Back, Back, Back, Back, Lower Back, Back', BACK, 'amrap'),
  shoulders: day(
    ['Shoulders', 'الأكتاف'],
    'press',
    'Shoulders, Shoulders, Posterior deltoid, Shoulders, Shoulders',
    FRONT,
    'amrap',
  ),
  arms: day(
    ['Arms', 'الذراعين'],
    'curl',
    'Triceps, Biceps, Triceps, Biceps, Triceps, Biceps',
    FRONT,
    'amrap',
  ),
  glutes: day(
    ['Glutes and hamstrings', 'المؤخرة والفخذ الخلفي'],
    'bridge',
    'Hamstrings, Glutes, Hamstrings, Hamstrings',
    LEGS,
    'tabata',
  ),
} satisfies Record<string, DayType>;

export type DayTypeName = keyof typeof DAY_TYPES;

/**
 * The main program, by the number of workouts a week: the whole body each week, and no muscle heavily on two days in a
 * row.
 */
const HYBRID: readonly (readonly DayTypeName[])[] = [
  ['full'],
  ['full', 'full'],
  ['legsAndCore', 'upper', 'full'],
  ['legsAndCore', 'backAndShoulders', 'chestAndArms', 'full'],
  ['legsAndCore', 'chestAndArms', 'backAndShoulders', 'cardioAndCore', 'full'],
  ['legsAndCore', 'chestAndArms', 'backAndShoulders', 'cardioAndCore', 'lower', 'upper'],
  ['legsAndCore', 'chestAndArms', 'cardioAndCore', 'backAndShoulders', 'lower', 'upper', 'cardioAndCore'],
];

/** The named styles go on where the week before has ended, so that each day has its turn with any number of workouts. */
const STYLES: Record<string, readonly DayTypeName[]> = {
  push_pull_legs: ['push', 'pull', 'legs'],
  pro_split: ['chest', 'back', 'legs', 'shoulders', 'arms', 'glutes'],
  classic: ['chestAndTriceps', 'backAndBiceps', 'legsAndCalves', 'shouldersAndCore'],
  upper_lower: ['upper', 'lower'],
};

/** One muscle a day needs so many days. */
const PRO_SPLIT_DAYS = [5, 6];

/** What the workouts of a week train. `style` is undefined for the main program. */
export function weekOf(style: string | undefined, days: number, week: number): readonly DayTypeName[] {
  const cycle = style && STYLES[style];
  if (!cycle || (style === 'pro_split' && !PRO_SPLIT_DAYS.includes(days))) return HYBRID[days - 1] ?? [];
  if (style === 'pro_split') return cycle.slice(0, days);
  return Array.from({ length: days }, (_, i) => cycle[((week - 1) * days + i) % cycle.length]);
}
