import { type ExerciseItem, type PlanSection, type ScheduleEntry, SECTION_IDS } from '../../src/api/records';
import { EXERCISES } from '../program/exercises';
import { describeExercise, group, section, workoutBuilder } from '../program/workout';
import { type Language, say, type Words } from '../words';

const pictures = (folder: 'c' | 'f', movement: string) => ({
  banner: `cards/${movement}.jpg`,
  banner_female: `cards/${movement}_f.jpg`,
  wall_pic: `${folder}/${movement}.jpg`,
  wall_pic_female: `${folder}/${movement}_f.jpg`,
});

/** A whole workout shortened to about ten minutes: its main part has only the first two groups. */
function quickSections(number: number, place: 'home' | 'anywhere', language: Language): PlanSection[] {
  const [warmUp, main, coolDown] = workoutBuilder(number, { place, muscle: false, language }).sections();
  return [warmUp, { ...main, items: main.items?.slice(0, 2) }, coolDown];
}

/** Always the same exercises: with the number 0, `workoutBuilder` begins with those for warming up. */
const stretchSections = (rounds: number, language: Language): PlanSection[] =>
  workoutBuilder(0, { place: 'anywhere', muscle: false, language }).stretches(rounds);

interface Card {
  /** The app looks cards up by these titles: they are the same in every language. */
  title: string;
  movement: string;
  subtitle: Words;
  isNew?: boolean;
}

const ISOLATION: readonly Card[] = [
  { title: 'Full Body & Core', movement: 'deadlift', subtitle: ['The whole body', 'الجسم كله'], isNew: true },
  { title: 'Legs', movement: 'squat', subtitle: ['Thighs and calves', 'الفخذ والسمانة'] },
  { title: 'Shoulder & Arms', movement: 'press', subtitle: ['Upper body', 'الجزء العلوي'] },
  { title: 'Back & Arms', movement: 'row', subtitle: ['A straight back', 'ظهر مستقيم'] },
  { title: 'Chest & Arms', movement: 'pushUp', subtitle: ['Chest and triceps', 'الصدر والتراي'] },
  { title: 'Arms', movement: 'curl', subtitle: ['Biceps and triceps', 'الباي والتراي'] },
];

const CATEGORIES: readonly Card[] = [
  { title: 'HIIT', movement: 'jumpingJacks', subtitle: ['Short and intense', 'قصير وقوي'], isNew: true },
  { title: 'Stretches', movement: 'stretch', subtitle: ['Loosen up', 'فك عضلاتك'] },
];

const WORKOUTS: readonly Words[] = [
  ['Fast 10', 'عشر دقائق سريعة'],
  ['Power 10', 'قوة في عشر دقائق'],
  ['Burn 10', 'حرق في عشر دقائق'],
];
const FIRST_WORKOUT = 601;

/** Makes the sections of a workout, from its id and its position among the workouts of the card. */
type Sections = (card: Card, id: number, place: number) => PlanSection[];

const createCard =
  (language: Language, firstId: number, sectionsOf: Sections) => (card: Card, position: number) => {
    const { title, movement, subtitle, isNew } = card;
    return {
      title,
      ...pictures('f', movement),
      tag: isNew ? 'NEW' : '',
      desc: '',
      subtitle: say(subtitle, language),
      items: WORKOUTS.map((workout, i) => {
        const id = firstId + position * WORKOUTS.length + i;
        return {
          id,
          title: say(workout, language),
          info: { tag: isNew && i === 0 ? ['New'] : [] },
          is_rest: false,
          sections: sectionsOf(card, id, i),
        };
      }),
    };
  };

export const createQuickWorkouts = (language: Language) => ({
  isolation: ISOLATION.map(
    createCard(language, FIRST_WORKOUT, (_, id) => quickSections(id, 'home', language)),
  ),
  categories: CATEGORIES.map(
    createCard(language, FIRST_WORKOUT + ISOLATION.length * WORKOUTS.length, ({ title }, id, place) =>
      title === 'Stretches' ? stretchSections(place + 2, language) : quickSections(id, 'anywhere', language),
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
    amount: (day) => `00:${20 + day}`,
  },
  {
    id: 42,
    alias: 'squat',
    movement: 'squat',
    name: ['Squats', 'السكوات'],
    about: ['Stronger legs every day', 'أرجل أقوى كل يوم'],
    type: 'free',
    exercises: [73, 74, 96],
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

function challengeSections({ exercises, amount }: QuickChallenge, day: number, language: Language) {
  const chosen = exercises.flatMap((id) => EXERCISES.filter((exercise) => exercise.id === id));
  const items = chosen.map((exercise): ExerciseItem => {
    // Challenges are done without weights.
    const log = exercise.log === 'weight' ? 'reps' : exercise.log;
    const element = describeExercise({ ...exercise, log, tools: ['No Equipment'] }, language);
    return { element, gran: amount(day), rest: '', type: 'normal', notes: null };
  });
  return [section(SECTION_IDS.main, 'التمرين الرئيسي', [group('single', items)])];
}

/** One quick-workout challenge with its days. */
export function createChallengeDays(id: number, language: Language) {
  const challenge = CHALLENGES.find((one) => one.id === id);
  if (!challenge) return undefined;
  const { wall_pic, wall_pic_female } = pictures('c', challenge.movement);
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
  return {
    program: { info: { thumb: wall_pic, thumb_female: wall_pic_female, wall_pic, wall_pic_female } },
    schedule: { schedule },
  };
}
