/*
 * Builds workouts for many combinations of users, day types and phases, and checks them against
 * the rules that a good plan keeps. The checks return the names of broken rules instead of
 * asserting, so a failure shows both the rule and the input that broke it. Lengths are measured by
 * walking through the steps of a plan, not by trusting the generator's own sums. Further tests
 * cover growth over levels and phases, the order of day types in a week, and the quick workouts.
 */
import type {
  ExerciseElement,
  ExerciseGroup,
  ExerciseItem,
  PlanSection,
  UserInfo,
} from '../../src/api/records';
import { flat } from '../../src/helpers/plan/steps';
import { secondsOf } from '../../src/store/state/entries';
import { createQuickWorkouts } from '../feeds/quickWorkouts';
import { DAY_TYPES, type DayTypeName, weekOf, withRests } from './dayTypes';
import { AT_HAND, exerciseById } from './exercises';
import { wishesOf } from './wishes';
import { createWorkout } from './workout';

const LEGS = ['Quadriceps', 'Hamstrings', 'Glutes', 'Calves'];
const ARMS = ['Triceps', 'Biceps'];
const SHOULDERS = ['Shoulders', 'Posterior deltoid'];
const UPPER = ['Chest', 'Back', ...SHOULDERS, ...ARMS];
const CORE = ['Abs', 'Obliques', 'Lower Back'];

/** What the names of the days promise, apart from the core. */
const PROMISED: Record<DayTypeName, readonly string[]> = {
  full: [...LEGS, ...UPPER],
  legsAndCore: LEGS,
  chestAndArms: ['Chest', ...ARMS],
  backAndShoulders: ['Back', ...SHOULDERS],
  cardioAndCore: [],
  upper: UPPER,
  lower: LEGS,
  push: ['Chest', 'Shoulders', 'Triceps'],
  pull: ['Back', 'Posterior deltoid', 'Biceps'],
  legs: LEGS,
  chestAndTriceps: ['Chest', 'Triceps'],
  backAndBiceps: ['Back', 'Biceps'],
  legsAndCalves: LEGS,
  shouldersAndCore: SHOULDERS,
  chest: ['Chest'],
  back: ['Back'],
  shoulders: SHOULDERS,
  arms: ARMS,
  glutes: ['Glutes', 'Hamstrings'],
};

/**
 * The index is the rank. A muscle that isn't listed gets -1 and would count as larger than all
 * others.
 */
const LARGEST_FIRST = [
  'Quadriceps',
  'Back',
  'Chest',
  'Hamstrings',
  'Glutes',
  ...SHOULDERS,
  ...ARMS,
  'Calves',
];

/**
 * Compared by identity further down, so the cases have to keep this very array and not a copy of
 * it.
 */
const NO_WEIGHTS = ['No Equipment'];
const HOMES = [NO_WEIGHTS, ['Dumbbells'], ['kettlebell', 'Resistance-band', 'Treadmill']];
/**
 * The gym comes with no equipment of one's own, to check that the place alone opens up all
 * exercises.
 */
const PLACES: UserInfo[] = [
  ...HOMES.map((tools) => ({ place: 'home', tools })),
  { place: 'gym', tools: NO_WEIGHTS },
];
const GOALS = ['Losing Fat', 'Build Muscle', 'Performance'];
const LIMITS = { short: [25, 40], medium: [41, 60], long: [61, 90] } as const;
const MODES = ['low_intensity', 'high_intensity'];
/**
 * Together with the phases, these reach both ends of the target minutes: level 1 in phase 1 is at
 * step 0, level 4 in phase 3 at step 3 + 2 = 5.
 */
const LEVELS = [1, 2, 4];
const PHASES = [1, 3];

const elementsOf = ({ items }: ExerciseGroup) =>
  (items ?? []).map(({ element }) => element as ExerciseElement);
/**
 * The first muscle listed is the one that an exercise counts for.
 */
const muscleOf = ({ id }: { id: number }) => exerciseById(id).muscles[0];
/**
 * Reads the number at the end, so "12 reps" gives 12. "00:20" would give 20, which is why times
 * have to be sorted out first. Without a number it is NaN, which fails any comparison.
 */
const repsOf = (gran = '') => Number(/(\d+)( reps)?$/.exec(gran)?.[1]);

/** Seconds of a set. A calm repetition takes four, a high knee or a jump not half of that. */
const workOf = ({ element, gran }: ExerciseItem) =>
  secondsOf(gran) || repsOf(gran) * (exerciseById((element as ExerciseElement).id).kind === 'fast' ? 1.5 : 4);

/** As long as the player takes for it. */
function minutesOf(sections: PlanSection[]): number {
  const seconds = flat({ sections }).map(({ section, item, sub_item, mode, is_rest, duration = 0 }) => {
    const shown = sections[section].items?.[item].items?.[sub_item] as ExerciseItem;
    if (is_rest) return secondsOf(shown.rest);
    // Each exercise of an EMOM takes its full minute, whatever is left after the work being rest.
    if (mode === 'emom') return 60;
    // An AMRAP lasts for its set minutes, however many rounds fit in. Other steps count their
    // work: 12 calm repetitions are 48 seconds, 12 fast ones 18.
    return mode === 'amrap' ? duration * 60 : workOf(shown);
  });
  return seconds.reduce((sum, one) => sum + one, 0) / 60;
}

/** What is wrong with a group by the explanation of its mode. */
function faultsOfMode({ mode, rep = 0, sets = 0, duration, items }: ExerciseGroup): string[] {
  const parts = items ?? [];
  const rests = parts.map(({ rest }) => secondsOf(rest));
  // The last rest isn't looked at here. A group with one exercise passes, as nothing comes before
  // its end.
  const restsOnlyAtEnd = rests.slice(0, -1).every((rest) => !rest);
  // Each rule has the form "not this mode with something amiss", so groups of other modes pass it.
  // For an EMOM of three exercises, 9 minutes are whole rounds and 10 are not; 12 calm repetitions
  // take 48 seconds and leave too little of the minute.
  const rules: Record<string, boolean> = {
    'one exercise in several sets, each with its rest': !(
      mode === 'single' &&
      rep > 1 &&
      (parts.length > 1 || !rests[0])
    ),
    'a superset of two, then the rest': !(
      mode === 'superset' && !(parts.length === 2 && sets > 1 && restsOnlyAtEnd && rests[1])
    ),
    'the rest after the round': !(mode === 'circuit' && !restsOnlyAtEnd),
    '20 seconds of one exercise, 10 of rest': !(
      mode === 'tabata' && !(parts.length === 1 && parts[0].gran === '00:20' && rests[0] === 10)
    ),
    'whole rounds of minutes with time to rest': !(
      mode === 'emom' &&
      (Number.parseInt(String(duration), 10) % parts.length || parts.some((part) => workOf(part) > 45))
    ),
    'no rest within the rounds': !(mode === 'amrap' && !(parts.length > 1 && restsOnlyAtEnd)),
  };
  return Object.keys(rules).filter((rule) => !rules[rule]);
}

interface Case {
  info: UserInfo;
  name: DayTypeName;
  phase: number;
}

/**
 * Goes through `wishesOf`, so the tests also cover how a user's answers become exercises, goal and
 * duration.
 */
const build = ({ info, name, phase }: Case) =>
  createWorkout({ type: DAY_TYPES[name], wishes: wishesOf(info), phase, repeat: 0, language: 'en' });

function faultsOf(one: Case): string[] {
  const { info, name } = one;
  const sections = build(one);
  // Relies on the order in which `wholeWorkout` returns its three sections.
  const [warmUp, main, coolDown] = sections.map(({ items }) => items ?? []);
  const owned = [...AT_HAND, ...(info.tools ?? [])];
  // Keeps the order of the items, because the cardio rule below finds the amount of an element by
  // the same index.
  const all = [...warmUp, ...main, ...coolDown].flatMap(elementsOf);
  const lifts = main.filter(({ mode }) => mode === 'single' || mode === 'superset');
  // Groups in these modes can hold something other than strength exercises, which the rules on
  // muscles shouldn't judge.
  const inSets = lifts.flatMap(elementsOf).filter(({ id }) => exerciseById(id).kind === 'strength');
  const trained = inSets.map(muscleOf);
  // Ranks the first exercise of each block only, so the second one of a superset may train a
  // larger muscle.
  const sizes = lifts
    .flatMap((group) => elementsOf(group).slice(0, 1))
    .filter(({ id }) => exerciseById(id).kind === 'strength')
    .map((element) => LARGEST_FIRST.indexOf(muscleOf(element)));
  const reps = lifts.flatMap(({ items }) => items ?? []).filter(({ gran }) => !secondsOf(gran));
  // The empty array drops items without a rest, such as the first half of a superset, which would
  // otherwise break the minimum.
  const rests = lifts.flatMap(({ items }) => items ?? []).flatMap(({ rest }) => secondsOf(rest) || []);
  // The lower limit also tells the goals apart in the rule for rests: with 8 they must be at least
  // 60 seconds, with 12 at most 60.
  const [least, most] = info.goal?.[0] === 'Build Muscle' ? [8, 12] : [12, 15];
  const minutes = minutesOf(sections);
  const [from, to] = LIMITS[info.duration as keyof typeof LIMITS];
  // Takes all muscles of a move, not just the first, since a warm-up or stretch may reach the
  // day's muscles as a secondary effect.
  const around = [...warmUp, ...coolDown].flatMap(elementsOf).flatMap(({ id }) => exerciseById(id).muscles);
  const can = (id: number) => exerciseById(id).level <= (info.level ?? 1);

  // True means that the rule is kept, and the key is the text that a failure shows. The last key
  // contains the measured minutes, so a workout that is too long or short tells by how much.
  const rules: Record<string, boolean> = {
    'only what the user has': all
      .flatMap((element) => [element, ...(element.replaces ?? [])])
      .every(
        ({ id, tools }) => can(id) && (info.place === 'gym' || tools?.every((tool) => owned.includes(tool))),
      ),
    'alternatives for the same muscle': all.every((element) =>
      element.replaces?.every((other) => other.id !== element.id && muscleOf(other) === muscleOf(element)),
    ),
    'holds for seconds, not for repetitions': [...warmUp, ...main, ...coolDown]
      .flatMap(({ items }) => items ?? [])
      .flatMap(({ element, gran }) => {
        // An alternative may bring its own amount and otherwise takes over that of the item. A
        // timed exercise offered in place of a counted one would fail here without a time of its
        // own.
        const own = element as ExerciseElement;
        return [own, ...(own.replaces ?? [])].map((one) => ({ one, amount: one.gran ?? gran }));
      })
      .every(({ one, amount }) => one.log_type !== 'Time' || secondsOf(amount) > 0),
    'the muscles of its name': trained.every((muscle) => PROMISED[name].includes(muscle)),
    'an exercise for its first muscle':
      !PROMISED[name].length || trained.includes(DAY_TYPES[name].muscles[0]),
    'large muscles first': sizes.every((size, i) => !i || sizes[i - 1] <= size),
    'no exercise in two blocks of sets': new Set(inSets.map(({ id }) => id)).size === inSets.length,
    'easy moves and stretches for its muscles': [...PROMISED[name], ...CORE].some((muscle) =>
      around.includes(muscle),
    ),
    'repetitions for the goal': reps.every(({ gran }) => repsOf(gran) >= least && repsOf(gran) <= most),
    'rests for the goal': rests.every((rest) => (least === 8 ? rest >= 60 : rest <= 60)),
    'at most four sets for the arms of a beginner, but on their own day':
      info.level !== 1 ||
      name === 'arms' ||
      one.phase > 1 ||
      lifts.every((group) => (group.rep ?? 0) <= 4 || !ARMS.includes(muscleOf(elementsOf(group)[0]))),
    'separate sets or supersets': lifts.some(({ mode }) => mode === 'superset')
      ? info.modes?.[0] === 'high_intensity'
      : info.modes?.[0] === 'low_intensity' || inSets.length < 2,
    'cardio for minutes, not for kilometres': all.every(
      ({ id }, i) =>
        exerciseById(id).log !== 'distance' ||
        secondsOf([...warmUp, ...main, ...coolDown].flatMap(({ items }) => items ?? [])[i].gran) >= 300,
    ),
    [`${from} to ${to} minutes, not ${minutes.toFixed()}`]: minutes >= from && minutes <= to,
  };
  return [...Object.keys(rules).filter((rule) => !rules[rule]), ...main.flatMap(faultsOfMode)];
}

/**
 * Four places, three goals, three lengths, two modes and three levels make 216 users.
 */
const infos = PLACES.flatMap((place) =>
  GOALS.flatMap((goal) =>
    Object.keys(LIMITS).flatMap((duration) =>
      MODES.flatMap((mode) =>
        LEVELS.map((level): UserInfo => ({ ...place, goal: [goal], duration, modes: [mode], level })),
      ),
    ),
  ),
);

/**
 * The day types of the main program for one to seven days a week, with repeats, which the tests
 * remove before they build anything.
 */
const HYBRID = [1, 2, 3, 4, 5, 6, 7].flatMap((days) => weekOf(undefined, days, 1));

it('every workout of every member is what a coach would give', () => {
  const faults = infos.flatMap((info) => {
    // Without weights there is only the main program.
    const names = info.tools === NO_WEIGHTS && info.place === 'home' ? HYBRID : Object.keys(DAY_TYPES);
    return [...new Set(names as DayTypeName[])].flatMap((name) =>
      PHASES.flatMap((phase) =>
        faultsOf({ info, name, phase }).map((fault) => `${fault}: ${name} ${phase} ${JSON.stringify(info)}`),
      ),
    );
  });
  // Shows at most 20 faults, as one broken rule can fail in very many combinations. An empty list
  // is still required.
  expect(faults.slice(0, 20)).toEqual([]);
});

it('a workout grows with each level and phase, and always has its main lift', () => {
  // The main lift is the first exercise of the first group in the main part.
  const liftOf = ([, main]: PlanSection[]) => main.items?.map(elementsOf)[0][0].id;
  const faults = infos.flatMap((info) =>
    HYBRID.filter((name, i) => HYBRID.indexOf(name) === i).flatMap((name) => {
      const [now, later, better] = [
        build({ info, name, phase: 1 }),
        build({ info, name, phase: 3 }),
        build({ info: { ...info, level: 4 }, name, phase: 1 }),
      ];
      // Level 4 is the highest, so a user who already has it can't get a longer workout from a
      // better level.
      const grows =
        minutesOf(now) < minutesOf(later) && (info.level === 4 || minutesOf(now) < minutesOf(better));
      // The lift has to stay the same from phase to phase. For a higher level it may differ, since
      // more exercises are open to it.
      return grows && liftOf(now) === liftOf(later) ? [] : [`${name} ${JSON.stringify(info)}`];
    }),
  );
  expect(faults.slice(0, 20)).toEqual([]);
});

// The classic split has four types and starts over on a fifth day. The last row expects a style
// that doesn't suit the number of days to fall back to the main program's week.
it.each<[string | undefined, number, number, DayTypeName[]]>([
  ['push_pull_legs', 3, 1, ['push', 'pull', 'legs']],
  // The second week goes on where the first one has ended.
  ['push_pull_legs', 4, 2, ['pull', 'legs', 'push', 'pull']],
  ['upper_lower', 4, 1, ['upper', 'lower', 'upper', 'lower']],
  [
    'classic',
    5,
    1,
    ['chestAndTriceps', 'backAndBiceps', 'legsAndCalves', 'shouldersAndCore', 'chestAndTriceps'],
  ],
  ['pro_split', 5, 2, ['chest', 'back', 'legs', 'shoulders', 'arms']],
  ['pro_split', 4, 1, [...weekOf(undefined, 4, 1)]],
])('the style %s on %i days spreads the muscles in week %i as promised', (style, days, week, expected) => {
  expect(weekOf(style, days, week)).toEqual(expected);
});

it.each([
  // Chosen are Saturday, Sunday, Tuesday and Thursday, from a Sunday on.
  [[1, 3, 5, 7], 5],
  [[1, 2, 4, 5], 5],
  [[1, 2, 3, 4, 7], 4],
  [[1, 2, 7], 2],
])('a week with workouts on days %j has the whole body on day %i, before a rest', (days, expected) => {
  const types = withRests(weekOf(undefined, days.length, 1), days);
  expect(days[types.indexOf('full')]).toBe(expected);
  // Arranging the week may move types but neither lose nor double one. Both sides are copied
  // because `sort` works in place.
  expect([...types].sort()).toEqual([...weekOf(undefined, days.length, 1)].sort());
});

it('quick workouts take ten minutes, with dumbbells or without anything', () => {
  const trained: Record<string, readonly string[]> = {
    'Full Body & Core': [...LEGS, ...UPPER, ...CORE],
    Legs: LEGS,
    'Shoulder & Arms': [...SHOULDERS, ...ARMS],
    'Back & Arms': ['Back', ...ARMS],
    'Chest & Arms': ['Chest', ...ARMS],
    Arms: ARMS,
  };
  const { isolation, categories } = createQuickWorkouts('en');
  const cards = [...isolation, ...categories];
  const seen = cards.flatMap(({ title, items }) =>
    items.map(({ sections }) => {
      const main = (sections[1].items ?? []).flatMap(elementsOf);
      const tools = [...new Set(main.flatMap((one) => one.tools ?? []))];
      // Applies to cards whose title isn't listed in `trained`. The listed ones must use dumbbells
      // and train nothing but their own muscles.
      const needsNothing = tools.every((tool) => AT_HAND.includes(tool));
      const minutes = minutesOf(sections);
      return {
        title,
        fits: title in trained ? tools.includes('Dumbbells') : needsNothing,
        trains: !trained[title] || main.every((one) => trained[title].includes(muscleOf(one))),
        takesTen: minutes > 9 && minutes < 13,
      };
    }),
  );
  // Without a fixed count, an empty list of cards would pass the next check.
  expect(seen).toHaveLength(24);
  expect(seen.filter(({ fits, trains, takesTen }) => !(fits && trains && takesTen))).toEqual([]);
});
