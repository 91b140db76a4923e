import { palette } from './palette';
import { fitted, type PersonName } from './people';
import { picture } from './shapes';

/** Somebody exercising, as large and in the same place as in the clips. */
export function drawScene(person: PersonName, width: number, height: number): string {
  const [wide, high] = [width * 0.93, Math.min(width * 1.07, height) * 0.93];
  return picture(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${palette.studio}"/>` +
      fitted(person, (width - wide) / 2, (height - high) / 2, wide, high),
  );
}
