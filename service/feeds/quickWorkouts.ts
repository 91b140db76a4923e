/*
 * Builds the quick workouts and the thirty-day challenges from small tables. Each card becomes
 * three workouts: `createCard` numbers them and calls the function chosen for the card, which
 * makes the main part and passes it to `wholeWorkout`. A workout's place, 0 to 2, selects its form
 * in each of these functions. Challenges go another way: the list describes them without their
 * days, and `createChallengeDays` makes the days when one is requested.
 */
import { type PlanSection, type ScheduleEntry, SECTION_IDS } from '../../src/api/records';
import { amountsFor } from '../program/amounts';
import { createChoice, isHeld } from '../program/choice';
import { DAY_TYPES, type DayType, type DayTypeName } from '../program/dayTypes';
import { exerciseById } from '../program/exercises';
import { finishWith } from '../program/finish';
import { clock, groupsIn, section } from '../program/groups';
import { wishesOf } from '../program/wishes';
import { wholeWorkout } from '../program/workout';
import { type Language, say, type Words } from '../words';

/**
 * The banners lie in one folder for workouts and challenges alike, the wall pictures in the given
 * one: "f" and "squat" give `cards/squat.jpg` and `f/squat.jpg`, each also with `_f` for the
 * female version.
 */
const pictures = (folder: 'c' | 'f', movement: string) => ({
  banner: `cards/${movement}.jpg`,
  banner_female: `cards/${movement}_f.jpg`,
  wall_pic: `${folder}/${movement}.jpg`,
  wall_pic_female: `${folder}/${movement}_f.jpg`,
});

interface Card {
  /** The app looks cards up by these titles: they are the same in every language. */
  title: string;
  /**
   * Selects the pictures only; the exercises come from `trains`.
   */
  movement: string;
  subtitle: Words;
  /**
   * Marks the card itself and the first of its three workouts.
   */
  isNew?: boolean;
  /** Its three exercises, by main muscle, between the easy moves and stretches of a day of the program. */
  trains: readonly [like: DayTypeName, ...muscles: string[]];
}

/**
 * The order matters: a card's position goes into the ids of its workouts, so a new card anywhere
 * but at the end renumbers those behind it.
 */
const ISOLATION: readonly Card[] = [
  {
    title: 'Full Body & Core',
    movement: 'deadlift',
    subtitle: ['The whole body', 'الجسم كله'],
    isNew: true,
    trains: ['full', 'Quadriceps', 'Back', 'Abs'],
  },
  {
    title: 'Legs',
    movement: 'squat',
    subtitle: ['Thighs and glutes', 'الفخذ والمؤخرة'],
    trains: ['legs', 'Quadriceps', 'Hamstrings', 'Glutes'],
  },
  {
    title: 'Shoulder & Arms',
    movement: 'press',
    subtitle: ['Upper body', 'الجزء العلوي'],
    trains: ['upper', 'Shoulders', 'Triceps', 'Biceps'],
  },
  {
    title: 'Back & Arms',
    movement: 'row',
    subtitle: ['A straight back', 'ظهر مستقيم'],
    trains: ['pull', 'Back', 'Triceps', 'Biceps'],
  },
  {
    title: 'Chest & Arms',
    movement: 'pushUp',
    subtitle: ['Chest, triceps and biceps', 'الصدر والتراي والباي'],
    trains: ['chestAndArms', 'Chest', 'Triceps', 'Biceps'],
  },
  {
    title: 'Arms',
    movement: 'curl',
    subtitle: ['Biceps and triceps', 'الباي والتراي'],
    trains: ['arms', 'Triceps', 'Biceps', 'Triceps'],
  },
];

/**
 * The title "Stretches" also decides how that card's workouts are made. Under another title it
 * would get intense workouts.
 */
const CATEGORIES: readonly Card[] = [
  {
    title: 'HIIT',
    movement: 'jumpingJacks',
    subtitle: ['Short and intense', 'قصير وقوي'],
    isNew: true,
    trains: ['full', 'Quadriceps', 'Chest'],
  },
  {
    title: 'Stretches',
    movement: 'stretch',
    subtitle: ['Loosen up', 'فك عضلاتك'],
    trains: ['pull'],
  },
];

/**
 * The position here is the `place` that indexes `ways` and `STRETCHES`. A fourth workout needs a
 * fourth entry in each of them, or building it throws.
 */
const WORKOUTS: readonly Words[] = [
  ['Fast 10', 'عشر دقائق سريعة'],
  ['Power 10', 'قوة في عشر دقائق'],
  ['Burn 10', 'حرق في عشر دقائق'],
];
/**
 * Six isolation cards with three workouts each take 601 to 618, and the two categories take 619 to
 * 624.
 */
const FIRST_WORKOUT = 601;

/** For everybody, so with exercises for beginners. The cards tell which equipment they need. */
const wishesWith = (tools: string[]) => wishesOf({ level: 1, goal: ['Losing Fat'], place: 'home', tools });
/**
 * Both are made once, when the module loads, and shared by all requests.
 */
const WITH_DUMBBELLS = wishesWith(['Dumbbells']);
const WITHOUT_EQUIPMENT = wishesWith([]);

/** Minutes. With the easy moves and the stretches it becomes ten. */
const OPEN_ENDED = 6;
/** Seconds. */
const REST = 30;

/** Makes the sections of a workout, from its place among the three of its card. */
type Sections = (card: Card, place: number, language: Language) => PlanSection[];

/**
 * Takes over everything from the day type but the muscles, in a copy, so `DAY_TYPES` stays
 * unchanged for the program. "Stretches" names no muscles and gets an empty list.
 */
const dayOf = ({ trains: [like, ...muscles] }: Card): DayType => ({ ...DAY_TYPES[like], muscles });

/** Three exercises in a circuit, in separate sets, or for as many rounds as possible. */
const muscleSections: Sections = (card, place, language) => {
  const type = dayOf(card);
  // Passes on the exercises of the warm-up, so that the main part doesn't repeat them.
  const choice = createChoice(WITH_DUMBBELLS.exercises, place, type.warmUp.map(exerciseById));
  const groups = groupsIn(language);
  const { amount } = amountsFor(WITH_DUMBBELLS, 1);
  // A muscle for which no exercise is found is left out, so the workout gets shorter instead of
  // holding an undefined entry.
  const exercises = type.muscles.flatMap((muscle) => choice.strength(muscle) ?? []);
  // An exercise that is held can't be counted in repetitions, so it gets its amount from
  // `amountsFor` and the others get `reps`.
  const parts = (reps: string) =>
    exercises.map((one) => choice.part(one, (other) => (isHeld(other) ? amount(other) : reps)));
  // Functions, so that only the form for this place is built. The count in "2x10" and the 2 passed
  // to `groups.sets` belong together and have to change together.
  const ways = [
    () => [groups.circuit(parts('12 reps'), 2, REST)],
    () => parts('2x10').map((part) => groups.sets({ ...part, rest: REST }, 2)),
    () => [groups.amrap(parts('10 reps'), OPEN_ENDED, 0)],
  ];
  return wholeWorkout(type, ways[place](), language, 1);
};

const intenseSections: Sections = (card, place, language) => {
  const type = dayOf(card);
  // The easy moves before it may come again, faster.
  const choice = createChoice(WITHOUT_EQUIPMENT.exercises, place, []);
  // By place: two tabata parts, one emom or one amrap. Both tabata parts draw on the same
  // `choice`.
  const ways = [['tabata', 'tabata'], ['emom'], ['amrap']] as const;
  const main = ways[place].map((way) => finishWith(way, OPEN_ENDED, type, choice, language));
  return wholeWorkout(type, main, language, 1);
};

/** Seconds of each stretch, and how often they come. */
const STRETCHES = [
  [30, 3],
  [40, 2],
  [45, 2],
] as const;

/**
 * The set drops stretches that both day types list, which would otherwise come twice in each
 * round. The card's own day type serves only for what `wholeWorkout` adds around them.
 */
const stretchSections: Sections = (card, place, language) => {
  // The second workout, place 1, holds each stretch for 40 seconds and goes through them twice.
  const [seconds, rounds] = STRETCHES[place];
  const stretches = [...new Set([...DAY_TYPES.full.stretches, ...DAY_TYPES.upper.stretches])];
  const parts = stretches.map((id) => ({ exercise: exerciseById(id), amount: clock(seconds) }));
  return wholeWorkout(dayOf(card), [groupsIn(language).circuit(parts, rounds, 0)], language, 1);
};

/**
 * Takes what a whole list has in common first and returns the callback for `map`. Ids count on
 * without gaps: the third workout of "Legs", at position 1, gets 601 + 1 * 3 + 2 = 606.
 */
const createCard =
  (language: Language, firstId: number, sectionsOf: (card: Card) => Sections) =>
  (card: Card, position: number) => {
    const { title, movement, subtitle, isNew } = card;
    return {
      title,
      ...pictures('f', movement),
      tag: isNew ? 'NEW' : '',
      desc: '',
      subtitle: say(subtitle, language),
      items: WORKOUTS.map((workout, place) => ({
        id: firstId + position * WORKOUTS.length + place,
        title: say(workout, language),
        info: { tag: isNew && place === 0 ? ['New'] : [] },
        is_rest: false,
        sections: sectionsOf(card)(card, place, language),
      })),
    };
  };

/**
 * The categories start behind the last isolation workout, at 601 + 6 * 3 = 619. One more isolation
 * card would move all their ids up by three.
 */
export const createQuickWorkouts = (language: Language) => ({
  isolation: ISOLATION.map(createCard(language, FIRST_WORKOUT, () => muscleSections)),
  categories: CATEGORIES.map(
    createCard(language, FIRST_WORKOUT + ISOLATION.length * WORKOUTS.length, ({ title }) =>
      title === 'Stretches' ? stretchSections : intenseSections,
    ),
  ),
});

interface QuickChallenge {
  id: number;
  alias: string;
  movement: string;
  name: Words;
  about: Words;
  type: 'free' | 'premium';
  isNew?: boolean;
  /**
   * Ids for `exerciseById`. The same exercises come every day; only the amount grows.
   */
  exercises: number[];
  /** The amount of each exercise on a day, counted from 1. */
  amount: (day: number) => string;
}

const CHALLENGES: readonly QuickChallenge[] = [
  {
    id: 41,
    alias: 'plank',
    movement: 'plank',
    name: ['Plank', 'البلانك'],
    about: ['A little longer every day', 'أطول قليلًا كل يوم'],
    type: 'free',
    isNew: true,
    exercises: [81, 82],
    // Runs from 00:21 on day 1 to 00:50 on day 30. The seconds are joined on as they are, so the
    // sum has to stay below 60, which it does up to day 39.
    amount: (day) => `00:${20 + day}`,
  },
  {
    id: 42,
    alias: 'squat',
    movement: 'squat',
    name: ['Squats', 'السكوات'],
    about: ['Stronger legs every day', 'أرجل أقوى كل يوم'],
    type: 'free',
    exercises: [119, 74, 96],
    // 6 repetitions on the first day, 35 on the thirtieth.
    amount: (day) => `${5 + day} reps`,
  },
  {
    id: 43,
    alias: 'pushup',
    movement: 'pushUp',
    name: ['Push-ups', 'الضغط'],
    about: ['From your knees to your toes', 'من الركبة إلى أطراف القدم'],
    type: 'premium',
    exercises: [75],
    amount: (day) => `${3 + day} reps`,
  },
];

/**
 * Leaves out the exercises and days. The same text serves as description and as subtitle.
 */
export const createQuickChallenges = (language: Language) =>
  CHALLENGES.map(({ id, alias, movement, name, about, type, isNew }) => ({
    id,
    name: say(name, language),
    desc: say(about, language),
    info: {
      ...pictures('c', movement),
      type,
      tag: isNew ? ['New'] : [],
      subtitle: say(about, language),
      alias,
    },
  }));

const CHALLENGE_DAYS = 30;

/**
 * A day consists of a single section, gone through once, without a warm-up or stretches. All its
 * exercises get the same amount.
 */
function challengeSections({ exercises, amount }: QuickChallenge, day: number, language: Language) {
  const parts = exercises.map((id) => ({ exercise: exerciseById(id), amount: amount(day) }));
  return [section(SECTION_IDS.main, 'التمرين الرئيسي', [groupsIn(language).once(parts)])];
}

/** One quick-workout challenge with its days. */
export function createChallengeDays(id: number, language: Language) {
  const challenge = CHALLENGES.find((one) => one.id === id);
  // The route turns this into a 404.
  if (!challenge) return undefined;
  const { wall_pic, wall_pic_female } = pictures('c', challenge.movement);
  // Challenge 42 gets the entry ids 4201 to 4230. With 100 ids for each challenge, they stay apart
  // as long as a challenge has fewer than 100 days. Weeks have seven days: day 8 is week 2, day 1,
  // and day 30 is week 5, day 2.
  const schedule = Array.from(
    { length: CHALLENGE_DAYS },
    (_, i): ScheduleEntry => ({
      id: id * 100 + i + 1,
      week: Math.floor(i / 7) + 1,
      day: (i % 7) + 1,
      title: say([`Day ${i + 1}`, `اليوم ${i + 1}`], language),
      is_rest: false,
      notes: '',
      sections: challengeSections(challenge, i + 1, language),
    }),
  );
  // The thumbnails are the same pictures as the wall pictures.
  return {
    program: { info: { thumb: wall_pic, thumb_female: wall_pic_female, wall_pic, wall_pic_female } },
    schedule: { schedule },
  };
}
