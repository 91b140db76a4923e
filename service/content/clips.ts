import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Gender } from './drawing/figure';
import { type MovementName, movementNames } from './drawing/movements';
import { pick, seedOf } from './drawing/seed';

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

/** Any other number or name always gets the same movement. */
export const movementOf = (exercise: string): MovementName =>
  movementNames.find((name) => EXERCISES[name].includes(Number(exercise))) ??
  pick(movementNames, seedOf(exercise));

export const readClip = (movement: MovementName, gender: Gender, isPortrait: boolean): Promise<Buffer> =>
  readFile(join(__dirname, 'media/videos', `${movement}_${gender}${isPortrait ? '_v' : ''}.mp4`));
