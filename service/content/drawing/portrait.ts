import { drawFigure, type Look } from './figure';
import { backdrops, palette } from './palette';
import { pick } from './seed';
import { gradient, type Point, picture } from './shapes';

const both = (x: number, y: number): [Point, Point] => [
  [-x, y],
  [x, y],
];

/** Somebody down to the waist, in front of one colour. */
export function drawPortrait(look: Look, seed: number, width = 480, height = 480): string {
  const isWide = width > height;
  const scale = Math.min(width, height) / (isWide ? 118 : 92);
  const pose = {
    view: 'front' as const,
    lean: 0,
    hips: [0, -91] as Point,
    hands: both(27, -84),
    feet: both(10, -5),
  };
  return picture(
    width,
    height,
    `<defs>${gradient('back', pick(backdrops, seed, 4))}</defs><rect width="${width}" height="${height}" fill="url(#back)"/>` +
      `<circle cx="${width / 2}" cy="${height * 0.52}" r="${Math.min(width, height) * 0.4}" fill="${palette.white}" fill-opacity="0.45"/>` +
      `<g transform="translate(${width / 2} ${height * 0.44}) scale(${scale}) translate(0 167)">${drawFigure(pose, look)}</g>`,
  );
}
