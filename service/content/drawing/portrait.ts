import { backdrops } from './palette';
import { framed, type PersonName, standing } from './people';
import { pick } from './seed';
import { gradient, picture } from './shapes';

const ground = (seed: number, width: number, height: number) =>
  `<defs>${gradient('back', pick(backdrops, seed, 4))}</defs><rect width="${width}" height="${height}" fill="url(#back)"/>`;

/** Head and shoulders, for small pictures. */
export const drawPortrait = (person: PersonName, seed: number, size = 360): string =>
  picture(size, size, ground(seed, size, size) + framed(person, 0, 0, size));

/** Somebody down to the knees, for larger pictures. The app may write over the legs. */
export const drawHalf = (person: PersonName, seed: number, width: number, height: number): string =>
  picture(
    width,
    height,
    ground(seed, width, height) + standing(person, width / 2, height * 1.24, height * 1.18),
  );
