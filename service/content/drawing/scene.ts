import { palette } from './palette';
import { fitted, type PersonName } from './people';
import { picture } from './shapes';

/** Somebody exercising, as in the clips. */
export const drawScene = (person: PersonName, width: number, height: number): string =>
  picture(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${palette.studio}"/>` +
      fitted(person, width * 0.05, height * 0.05, width * 0.9, height * 0.9),
  );
