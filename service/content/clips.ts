import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Gender } from './drawing/figure';
import { type MovementName, movementNames } from './drawing/movements';
import { pick, seedOf } from './drawing/seed';

export interface Clip {
  movement: MovementName;
  gender: Gender;
  isPortrait: boolean;
}

/** The movement that comes closest to each exercise of the sample programs. */
const EXERCISES: Record<MovementName, readonly number[]> = {
  jumpingJacks: [71, 90],
  squat: [73, 80, 83, 96],
  lunge: [74],
  pushUp: [75, 94, 101],
  plank: [81, 82, 93, 100],
  climber: [88],
  bridge: [89],
  crunch: [84, 91, 97],
  curl: [78, 95],
  press: [76, 102, 103, 104],
  row: [77],
  deadlift: [79, 98],
  run: [85, 86, 87, 92, 105, 106],
  stretch: [72, 99],
};

const CLASSES: Record<string, MovementName> = {
  yoga: 'stretch',
  stretch: 'bridge',
  cardio: 'jumpingJacks',
  strength: 'press',
};

/** Any other number or name always gets the same movement. */
const movementOf = (exercise: string): MovementName =>
  CLASSES[exercise] ??
  movementNames.find((name) => EXERCISES[name].includes(Number(exercise))) ??
  pick(movementNames, seedOf(exercise));

const PROGRAMS: Record<string, MovementName> = {
  'males/bodybuildingmale': 'press',
  'males/malefunctionaltraining': 'lunge',
  'males/bodywightmales': 'pushUp',
  'females/femalefunctionaltraining': 'jumpingJacks',
  'females/bodybuildingfemale': 'curl',
};

/** The clip behind a path without its extension: exercises, videos and classes, program types, elements. */
export function clipOf(name: string): Clip | undefined {
  const isPortrait = name.endsWith('_v') || name.includes('/nvv/');
  const program = PROGRAMS[name.replace('assets/programs/', '')];
  if (program)
    return { movement: program, gender: name.includes('/females/') ? 'female' : 'male', isPortrait };
  const [, exercise, female] =
    /^(?:[ep]\/(?=\d)|l\/(?=[a-z]))([a-z]+|\d+)(?:t\d+)?(f?)(?:_v)?$/.exec(name) ?? [];
  if (exercise) return { movement: movementOf(exercise), gender: female ? 'female' : 'male', isPortrait };
  const [, element] = /^elements\/(?:[\w -]+\/)*([\w -]+)$/.exec(name) ?? [];
  if (!element) return undefined;
  return { movement: movementOf(element), gender: /female/.test(name) ? 'female' : 'male', isPortrait };
}

export const readClip = ({ movement, gender, isPortrait }: Clip): Promise<Buffer> =>
  readFile(join(__dirname, 'media/videos', `${movement}_${gender}${isPortrait ? '_v' : ''}.mp4`));
