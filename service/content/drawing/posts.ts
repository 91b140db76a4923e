import { palette } from './palette';
import { gradient, photo, picture } from './shapes';

type Thing = readonly [name: string, x: number, y: number, size: number, turn?: number];

interface Subject {
  /** Of the background, from top to bottom. */
  colours: readonly string[];
  /** Placed relative to the middle of the picture. */
  things: readonly Thing[];
}

const SUBJECTS: Record<string, Subject> = {
  sleep: {
    colours: [palette.navy, '#31508a', '#7d8fd0'],
    things: [
      ['last-quarter-moon-face', 0, 0, 270, -8],
      ['zzz', 118, -116, 96],
      ['star', -138, -150, 52, -12],
      ['star', 150, 96, 40, 16],
      ['star', -160, 90, 30, 8],
    ],
  },
  water: {
    colours: ['#bdeef2', '#3fb3c4', palette.teal],
    things: [
      ['droplet', 0, -10, 280],
      ['ice', -112, 104, 116, -10],
      ['lemon', 112, 108, 116, 14],
      ['sweat-droplets', 128, -126, 92],
    ],
  },
};

const place = ([name, x, y, size, turn = 0]: Thing) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${photo(`service/content/media/things/${name}.webp`, -size / 2, -size / 2, size, size)}</g>`;

/**
 * The picture of an article: upright for the home, but with everything important near the middle, for places that show
 * a wide part of it.
 */
export function drawPost(name: string, width = 480, height = 720): string | undefined {
  const subject = SUBJECTS[name];
  return (
    subject &&
    picture(
      width,
      height,
      `<defs>${gradient('ground', subject.colours)}</defs>` +
        `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
        `<g transform="translate(${width / 2} ${height / 2})"><circle r="190" fill="#fff" fill-opacity="0.16"/>` +
        `${subject.things.map(place).join('')}</g>`,
    )
  );
}
