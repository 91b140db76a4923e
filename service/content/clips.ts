/*
 * Maps a media path without its extension to one of a fixed set of exercise clips, and reads the
 * file of that clip. `clipOf` only takes the path apart: it tries the program names first, then
 * the short `e/`, `p/` and `l/` paths, then `elements/`. For the last two, `movementOf` chooses
 * the movement. The resulting `Clip` goes to `readClip`, which touches the disk, so a caller can
 * ask whether a path has a clip without loading it.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Gender } from './drawing/people';
import { pick, seedOf } from './drawing/seed';

/** The movement that shows each exercise of the sample programs, by the exercise's id. No two exercises share one. */
const EXERCISES = {
  71: 'jumpingJacks',
  72: 'armCircles',
  73: 'squat',
  74: 'lunge',
  75: 'pushUp',
  76: 'press',
  77: 'row',
  78: 'curl',
  79: 'deadlift',
  80: 'gobletSquat',
  81: 'plank',
  82: 'sidePlank',
  83: 'wallSit',
  84: 'hollowHold',
  85: 'walk',
  86: 'run',
  87: 'stairs',
  88: 'climber',
  89: 'bridge',
  90: 'burpee',
  91: 'crunch',
  92: 'highKnees',
  93: 'birdDog',
  94: 'dip',
  95: 'pullApart',
  96: 'calfRaise',
  97: 'catCow',
  98: 'hamstringStretch',
  99: 'quadStretch',
  100: 'childsPose',
  101: 'benchPress',
  102: 'pulldown',
  103: 'fly',
  104: 'inclinePress',
  105: 'treadmill',
  106: 'bike',
  107: 'superman',
  108: 'snowAngel',
  109: 'pronePull',
  110: 'pikePushUp',
  111: 'shoulderTaps',
  112: 'downwardDog',
  113: 'kneePushUp',
  114: 'widePushUp',
  115: 'closePushUp',
  116: 'floorDip',
  117: 'legBridge',
  118: 'goodMorning',
  119: 'airSquat',
  120: 'kettlebellRow',
  121: 'kettlebellPress',
  122: 'kettlebellCurl',
  123: 'barbellRow',
  124: 'barbellPress',
  125: 'barbellCurl',
  126: 'bandRow',
  127: 'bandPress',
  128: 'bandCurl',
  129: 'floorPress',
  130: 'tricepsExtension',
  131: 'lateralRaise',
  132: 'chestStretch',
  133: 'stretch',
} as const;

export type MovementName = (typeof EXERCISES)[keyof typeof EXERCISES];
/**
 * `pick` chooses from this list for unknown names, so adding or removing an exercise can change
 * the movement they get.
 */
export const movementNames: readonly MovementName[] = Object.values(EXERCISES);

/** Who shows the exercises. */
export const TEACHERS = { male: 'omar', female: 'nour' } as const satisfies Record<Gender, string>;

/**
 * The three fields together name one video file, see `readClip`.
 */
export interface Clip {
  movement: MovementName;
  gender: Gender;
  isPortrait: boolean;
}

/**
 * Looked up before the exercise numbers, for classes and elements alike. The keys are names from
 * paths, not movements: "squat" is neither a key here nor an exercise number, so `elements/squat`
 * gets its movement by seed.
 */
const CLASSES: Record<string, MovementName> = {
  yoga: 'stretch',
  stretch: 'hamstringStretch',
  cardio: 'jumpingJacks',
  strength: 'press',
};

/** An unknown number or name gets any movement, but always the same one. */
const movementOf = (exercise: string): MovementName =>
  CLASSES[exercise] ??
  (EXERCISES as Record<string, MovementName>)[exercise] ??
  pick(movementNames, seedOf(exercise));

/**
 * Keys must match the path letter for letter once "assets/programs/" is removed.
 */
const PROGRAMS: Record<string, MovementName> = {
  'males/bodybuildingmale': 'press',
  'males/malefunctionaltraining': 'lunge',
  'males/bodywightmales': 'pushUp',
  'females/femalefunctionaltraining': 'jumpingJacks',
  'females/bodybuildingfemale': 'curl',
};

/**
 * The clip of an exercise, video, class, program type or element, by its path without extension. Undefined if there is
 * none.
 */
export function clipOf(name: string): Clip | undefined {
  const isPortrait = name.endsWith('_v') || name.includes('/nvv/');
  const program = PROGRAMS[name.replace('assets/programs/', '')];
  if (program)
    return { movement: program, gender: name.includes('/females/') ? 'female' : 'male', isPortrait };
  // "e/73f_v" gives the exercise "73" and "f", so a woman doing a squat; `isPortrait` has already
  // been read from the ending. In "e/73t2", the "t2" is matched but ignored. After `e/` or `p/` a
  // digit must follow, after `l/` a small letter. Without a match, the empty list leaves both
  // names undefined and the next pattern is tried.
  const [, exercise, female] =
    /^(?:[ep]\/(?=\d)|l\/(?=[a-z]))([a-z]+|\d+)(?:t\d+)?(f?)(?:_v)?$/.exec(name) ?? [];
  if (exercise) return { movement: movementOf(exercise), gender: female ? 'female' : 'male', isPortrait };
  // Folders between are skipped and the last part names the element, but "female" counts anywhere
  // in the path.
  const [, element] = /^elements\/(?:[\w -]+\/)*([\w -]+)$/.exec(name) ?? [];
  if (!element) return undefined;
  return { movement: movementOf(element), gender: /female/.test(name) ? 'female' : 'male', isPortrait };
}

/**
 * A squat by a man in upright format is "squat_male_v.mp4". The promise rejects if that file is
 * missing, so each movement needs four files: two genders, each in both formats.
 */
export const readClip = ({ movement, gender, isPortrait }: Clip): Promise<Buffer> =>
  readFile(join(__dirname, 'media/videos', `${movement}_${gender}${isPortrait ? '_v' : ''}.mp4`));
