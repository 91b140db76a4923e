import { backdrops, palette } from './palette';
import { fitted, isUpright, type PersonName } from './people';
import { pick } from './seed';
import { gradient, picture } from './shapes';

/** Colours of the upper left corner, the lower right corner and the lower edge, where the app writes in white. */
const GROUNDS = [
  ['#3a5a94', '#1f3157', palette.navy],
  ['#ffc878', '#ff9f45', '#7c3413'],
  ['#2b9c98', '#12656b', '#073b42'],
  ['#ffe7cd', '#ffc08a', '#a04a18'],
] as const;

interface Banner {
  width: number;
  height: number;
  person: PersonName;
  seed: number;
}

/** Somebody exercising on a strong colour. In a wide picture, an upright person is cut off at the bottom. */
export function drawBanner({ width, height, person, seed }: Banner): string {
  const [from, to, foot] = GROUNDS[seed % GROUNDS.length];
  const isCut = width > height && isUpright(person);
  return picture(
    width,
    height,
    `<defs>${gradient('ground', [from, to], 'x1="0" y1="0" x2="1" y2="1"')}` +
      `<linearGradient id="foot" x1="0" y1="0" x2="0" y2="1"><stop offset="0.6" stop-color="${foot}" stop-opacity="0"/><stop offset="1" stop-color="${foot}" stop-opacity="0.7"/></linearGradient></defs>` +
      `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
      `<circle cx="${width / 2}" cy="${height * 0.5}" r="${Math.min(width, height) * 0.46}" fill="#fff" fill-opacity="0.18"/>` +
      fitted(person, width * 0.06, height * 0.06, width * 0.88, height * (isCut ? 1.3 : 0.86)) +
      `<rect width="${width}" height="${height}" fill="url(#foot)"/>`,
  );
}

/**
 * Somebody exercising at the left side of a light background. Arabic text begins at the right; for English, the app
 * mirrors the picture.
 */
export function drawCard({ width, height, person, seed }: Banner): string {
  const middle = width * 0.21;
  return picture(
    width,
    height,
    `<defs>${gradient('ground', pick(backdrops, seed), 'x1="1" y1="0" x2="0" y2="1"')}</defs>` +
      `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
      `<circle cx="${middle}" cy="${height / 2}" r="${height * 0.42}" fill="#fff" fill-opacity="0.45"/>` +
      fitted(person, width * 0.02, height * 0.07, width * 0.38, height * 0.86),
  );
}

/**
 * A man and a woman doing the same exercise. The app covers the upper corners with buttons, and the middle of the lower
 * edge with a round picture.
 */
export function drawPair(people: readonly PersonName[], seed: number, width = 800, height = 440): string {
  const [from, to] = GROUNDS[seed % GROUNDS.length];
  const place = (person: PersonName, x: number) =>
    `<circle cx="${width * (x + 0.17)}" cy="${height * 0.62}" r="${height * 0.42}" fill="#fff" fill-opacity="0.16"/>` +
    fitted(person, width * x, height * 0.28, width * 0.34, height * 0.95);
  return picture(
    width,
    height,
    `<defs>${gradient('ground', [from, to], 'x1="0" y1="0" x2="1" y2="1"')}</defs>` +
      `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
      people.map((person, at) => place(person, at ? 0.64 : 0.02)).join(''),
  );
}
