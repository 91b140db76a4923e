/*
 * Holds the fixed list of exercises that workouts draw on, and finds one by its id. Each row of
 * the list passes through `exercise`, which splits comma-joined text into lists and fills in what
 * the row leaves out. The finished list is indexed once, when the module loads, so the constants
 * and the helper must stand above the list and the index below it. The list and the lookup share
 * the same objects, so a change to an entry would show wherever it is used.
 */
import type { Words } from '../words';

/**
 * How a result is entered. The spelling counts, the capital of 'Time' included: describeExercise
 * passes the value on as `log_type`, and sets `weights` for 'weight' only.
 */
export type LogType = 'none' | 'weight' | 'reps' | 'Time' | 'distance';

/** What a workout uses an exercise for. `fast` ones get the heart going within seconds, `steady` ones last minutes. */
export type ExerciseKind = 'strength' | 'fast' | 'steady' | 'easy';

/**
 * One entry of the list. Pass entries on rather than copies of them: lightParts in finish.ts
 * gathers them in a Set, which compares by identity, so a copy of an exercise would count as a
 * second one.
 */
export interface Exercise {
  /**
   * Unique, and part of the media paths that describeExercise builds: 73 gives e/73.jpg, e/73f.mp4
   * and e/73t9.mp4. A new number for an exercise therefore points to other files.
   */
  id: number;
  /**
   * English first, then Arabic; `say` picks the text for a language.
   */
  name: Words;
  log: LogType;
  /** Names of the body map, always in English. The first one is the main muscle. */
  muscles: readonly string[];
  /**
   * Never empty for a row of the list: without a tool it holds 'No Equipment', so look for that
   * name rather than for a length of 0.
   */
  tools: readonly string[];
  /**
   * Also sets the amount in a round against the clock: amountOf gives a `fast` exercise 20 reps
   * and the other kinds 10, unless the exercise is held.
   */
  kind: ExerciseKind;
  /** The training level from which it suits, 1 to 4. */
  level: number;
  /** Exercises with the same move, such as rows with different equipment, replace rather than complement each other. */
  move: string;
}

/**
 * Stands among the tools like a real one, and is the default of `exercise`. Rows without a tool
 * that pass `more` still have to name it, because the arguments go by position.
 */
const BODY = 'No Equipment';
/**
 * The floor press builds this into a longer text that is split into two tools. A comma and a space
 * within the name would break it apart there.
 */
const MAT = 'Yoga mat';

/** What everybody has at hand. */
export const AT_HAND: readonly string[] = [BODY, MAT];

/**
 * True as soon as one tool is not at hand, whatever the others are. The floor press with
 * 'Dumbbells' and 'Yoga mat' needs equipment, the crunch with 'Yoga mat' alone does not. Names are
 * compared exactly, so 'yoga mat' would count as equipment.
 */
export const needsEquipment = ({ tools }: Exercise): boolean => tools.some((tool) => !AT_HAND.includes(tool));

/**
 * Lists split at a comma and a space: 'Quadriceps, Glutes' gives two muscles, while
 * 'Quadriceps,Glutes' would stay one name. `more` is spread last so that it wins over the
 * defaults. Without a `move` the English name serves, which makes the exercise a move of its own.
 * Variants therefore need the same `move` in each row: the squat would otherwise get 'Squat',
 * which is not the 'squat' of the goblet squat.
 */
const exercise = (
  id: number,
  english: string,
  arabic: string,
  log: LogType,
  muscles: string,
  tools = BODY,
  more: Partial<Pick<Exercise, 'kind' | 'level' | 'move'>> = {},
): Exercise => ({
  id,
  name: [english, arabic],
  log,
  muscles: muscles.split(', '),
  tools: tools.split(', '),
  kind: 'strength',
  level: 1,
  move: english,
  ...more,
});

/** By main muscle. The first one that a user has the equipment and the level for is his main lift. */
export const EXERCISES: readonly Exercise[] = [
  exercise(73, 'Squat', 'سكوات', 'weight', 'Quadriceps, Glutes', 'Dumbbells', { move: 'squat' }),
  exercise(80, 'Goblet squat', 'سكوات الكأس', 'weight', 'Quadriceps, Adductors', 'kettlebell', {
    move: 'squat',
  }),
  exercise(119, 'Bodyweight squat', 'سكوات بوزن الجسم', 'reps', 'Quadriceps, Glutes', BODY, {
    move: 'squat',
  }),
  exercise(74, 'Lunge', 'الطعن الأمامي', 'reps', 'Quadriceps, Hamstrings'),
  exercise(83, 'Wall sit', 'الجلوس على الحائط', 'Time', 'Quadriceps, Glutes'),

  exercise(79, 'Romanian deadlift', 'الرفعة الرومانية', 'weight', 'Hamstrings, Lower Back', 'Dumbbells'),
  exercise(117, 'Single-leg bridge', 'رفع الحوض برجل واحدة', 'reps', 'Hamstrings, Glutes', MAT, { level: 2 }),
  exercise(118, 'Good morning', 'انحناء الجذع للأمام', 'reps', 'Hamstrings, Lower Back'),
  exercise(89, 'Glute bridge', 'رفع الحوض', 'reps', 'Glutes, Hamstrings', MAT),
  exercise(96, 'Calf raise', 'رفع السمانة', 'reps', 'Calves'),

  exercise(101, 'Bench press', 'بنش برس', 'weight', 'Chest, Triceps', 'Falt Bench, Bar', { move: 'bench' }),
  exercise(104, 'Incline press', 'ضغط مائل', 'weight', 'Chest, Shoulders', 'Adjustable bench, Dumbbells'),
  exercise(103, 'Cable fly', 'تفتيح بالكابل', 'weight', 'Chest, Shoulders', 'Cable loaded gym equipment'),
  exercise(129, 'Floor press', 'ضغط الصدر على الأرض', 'weight', 'Chest, Triceps', `Dumbbells, ${MAT}`, {
    move: 'bench',
  }),
  exercise(75, 'Push-up', 'تمرين الضغط', 'reps', 'Chest, Triceps', BODY, { level: 2, move: 'push-up' }),
  exercise(114, 'Wide push-up', 'ضغط واسع', 'reps', 'Chest, Shoulders', BODY, { level: 2, move: 'push-up' }),
  exercise(113, 'Knee push-up', 'ضغط على الركبتين', 'reps', 'Chest, Triceps', MAT, { move: 'push-up' }),

  exercise(102, 'Lat pulldown', 'سحب علوي', 'weight', 'Back, Biceps', 'Cable loaded gym equipment'),
  exercise(123, 'Barbell row', 'سحب البار من الانحناء', 'weight', 'Back, Biceps', 'Bar'),
  exercise(77, 'Bent-over row', 'سحب الدمبل من الانحناء', 'weight', 'Back, Biceps', 'Dumbbells', {
    move: 'row',
  }),
  exercise(120, 'Kettlebell row', 'سحب الكيتل بل', 'weight', 'Back, Biceps', 'kettlebell', { move: 'row' }),
  exercise(126, 'Band row', 'سحب الأستك', 'reps', 'Back, Biceps', 'Resistance-band', { move: 'row' }),
  exercise(109, 'Prone pulldown', 'سحب الذراعين على البطن', 'reps', 'Back, Trapezius', MAT),
  exercise(107, 'Superman', 'سوبرمان', 'reps', 'Back, Lower Back', MAT),
  exercise(108, 'Reverse snow angel', 'فتح الذراعين على البطن', 'reps', 'Back, Posterior deltoid', MAT),

  exercise(76, 'Shoulder press', 'ضغط الأكتاف', 'weight', 'Shoulders, Triceps', 'Dumbbells', {
    move: 'press',
  }),
  exercise(124, 'Barbell press', 'ضغط الأكتاف بالبار', 'weight', 'Shoulders, Triceps', 'Bar', {
    move: 'press',
  }),
  exercise(121, 'Kettlebell press', 'ضغط الأكتاف بالكيتل بل', 'weight', 'Shoulders, Triceps', 'kettlebell', {
    move: 'press',
  }),
  exercise(127, 'Band press', 'ضغط الأكتاف بالأستك', 'reps', 'Shoulders, Triceps', 'Resistance-band', {
    move: 'press',
  }),
  exercise(131, 'Lateral raise', 'رفرفة جانبي', 'weight', 'Shoulders', 'Dumbbells'),
  exercise(110, 'Pike push-up', 'ضغط الأكتاف بوزن الجسم', 'reps', 'Shoulders, Triceps', BODY, { level: 2 }),
  exercise(111, 'Shoulder taps', 'لمس الكتف من البلانك', 'reps', 'Shoulders, Abs', MAT),
  exercise(112, 'Plank to downward dog', 'بلانك مع رفع الحوض', 'reps', 'Shoulders, Back', MAT),
  exercise(95, 'Band pull-apart', 'فتح الأستك', 'reps', 'Posterior deltoid, Trapezius', 'Resistance-band'),

  exercise(130, 'Triceps extension', 'فرد التراي خلف الرأس', 'weight', 'Triceps', 'Dumbbells'),
  exercise(94, 'Triceps dip', 'ديبس على الكرسي', 'reps', 'Triceps, Chest', BODY, { move: 'dip' }),
  exercise(115, 'Close push-up', 'ضغط ضيق', 'reps', 'Triceps, Chest', BODY, { level: 3 }),
  exercise(116, 'Floor dip', 'ديبس على الأرض', 'reps', 'Triceps, Shoulders', MAT, { move: 'dip' }),
  exercise(78, 'Biceps curl', 'ثني الباي', 'weight', 'Biceps, Forearms', 'Dumbbells', { move: 'curl' }),
  exercise(125, 'Barbell curl', 'ثني الباي بالبار', 'weight', 'Biceps, Forearms', 'Bar'),
  exercise(122, 'Kettlebell curl', 'ثني الباي بالكيتل بل', 'weight', 'Biceps, Forearms', 'kettlebell', {
    move: 'curl',
  }),
  exercise(128, 'Band curl', 'ثني الباي بالأستك', 'reps', 'Biceps, Forearms', 'Resistance-band', {
    move: 'curl',
  }),

  exercise(81, 'Plank', 'بلانك', 'Time', 'Abs, Obliques', MAT),
  exercise(91, 'Crunch', 'طحن البطن', 'reps', 'Abs, Obliques', MAT),
  exercise(84, 'Hollow hold', 'ثبات القارب', 'Time', 'Abs, Quadriceps', MAT, { level: 2 }),
  exercise(82, 'Side plank', 'بلانك جانبي', 'Time', 'Obliques, Abs', MAT, { level: 2 }),
  exercise(93, 'Bird dog', 'مد الذراع والرجل', 'reps', 'Lower Back, Glutes', MAT),

  exercise(71, 'Jumping jacks', 'القفز مع فتح الذراعين', 'none', 'Quadriceps, Calves, Shoulders', BODY, {
    kind: 'fast',
  }),
  exercise(92, 'High knees', 'رفع الركبتين', 'reps', 'Quadriceps, Abs', BODY, { kind: 'fast' }),
  exercise(88, 'Mountain climber', 'متسلق الجبال', 'reps', 'Abs, Shoulders', BODY, {
    kind: 'fast',
    level: 2,
  }),
  exercise(90, 'Burpee', 'بيربي', 'reps', 'Quadriceps, Chest', BODY, { kind: 'fast', level: 3 }),

  exercise(106, 'Stationary bike', 'العجلة الثابتة', 'distance', 'Quadriceps, Calves', 'Stationary Bike', {
    kind: 'steady',
  }),
  exercise(105, 'Treadmill run', 'جري على السير', 'distance', 'Calves, Quadriceps', 'Treadmill', {
    kind: 'steady',
    level: 2,
  }),
  exercise(85, 'Brisk walk', 'مشي سريع', 'distance', 'Calves, Hamstrings', BODY, { kind: 'steady' }),
  exercise(86, 'Easy run', 'جري خفيف', 'distance', 'Calves, Quadriceps', BODY, { kind: 'steady', level: 2 }),
  exercise(87, 'Stair climb', 'صعود السلم', 'distance', 'Glutes, Calves', BODY, { kind: 'steady', level: 3 }),

  exercise(72, 'Arm circles', 'دوائر الذراعين', 'none', 'Shoulders, Rotator cuffs', BODY, { kind: 'easy' }),
  exercise(97, 'Cat and cow', 'تمديد القطة', 'none', 'Lower Back, Neck', MAT, { kind: 'easy' }),
  exercise(98, 'Hamstring stretch', 'إطالة الخلفية', 'none', 'Hamstrings', MAT, { kind: 'easy' }),
  exercise(99, 'Quad stretch', 'إطالة الفخذ الأمامي', 'none', 'Quadriceps', BODY, { kind: 'easy' }),
  exercise(100, "Child's pose", 'وضعية الطفل', 'none', 'Back, Shoulders', MAT, { kind: 'easy' }),
  exercise(132, 'Chest stretch', 'إطالة الصدر', 'none', 'Chest, Biceps', BODY, { kind: 'easy' }),
  exercise(133, 'Side stretch', 'إطالة الجانب', 'none', 'Obliques, Triceps', BODY, { kind: 'easy' }),
];

/**
 * If two rows had the same id, the later one would win here without an error, though both would
 * remain in the list.
 */
const BY_ID = new Map(EXERCISES.map((one) => [one.id, one]));

/**
 * For ids that must exist: an unknown one throws, so callers need no check for undefined. The id
 * has to be a number, since a Map does not match the text '73' to the key 73.
 */
export function exerciseById(id: number): Exercise {
  const found = BY_ID.get(id);
  if (!found) throw new Error(`There is no exercise ${id}`);
  return found;
}
