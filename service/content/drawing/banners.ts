import { palette } from './palette';
import { fitted, type PersonName } from './people';
import { gradient, picture } from './shapes';

/** Every shirt is orange or white: none of these grounds swallows it. */
const GROUNDS = [
  ['#2f4a7c', palette.navy],
  ['#ffc26b', '#ff9a3d'],
  ['#1f8a8a', '#0d4a52'],
  ['#ffe3c4', '#ffbf85'],
] as const;

interface Banner {
  width: number;
  height: number;
  person: PersonName;
  seed: number;
}

/** Somebody in motion on a ground of strong colour, darker below, where the app writes in white. */
export function drawBanner({ width, height, person, seed }: Banner): string {
  const size = Math.min(width, height);
  return picture(
    width,
    height,
    `<defs>${gradient('ground', GROUNDS[seed % GROUNDS.length], 'x1="0" y1="0" x2="1" y2="1"')}` +
      `<linearGradient id="scrim" x1="0" y1="0" x2="0" y2="1"><stop offset="0.55" stop-color="#0b1222" stop-opacity="0"/><stop offset="1" stop-color="#0b1222" stop-opacity="0.6"/></linearGradient></defs>` +
      `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
      `<circle cx="${width / 2}" cy="${height * 0.5}" r="${size * 0.44}" fill="#fff" fill-opacity="0.16"/>` +
      fitted(person, width * 0.06, height * 0.05, width * 0.88, height * 0.88) +
      `<rect width="${width}" height="${height}" fill="url(#scrim)"/>`,
  );
}
