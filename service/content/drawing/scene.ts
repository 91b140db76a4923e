import { drawFigure, type Look } from './figure';
import { type Movement, poseAt } from './movements';
import { backdrops, palette } from './palette';
import { pick } from './seed';
import { gradient } from './shapes';

interface Scene {
  width: number;
  height: number;
  movement: Movement;
  look: Look;
  /** Share of the movement's round. */
  moment: number;
  seed: number;
}

const plant = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  ['-34', '-12', '12', '34']
    .map(
      (turn) =>
        `<path transform="rotate(${turn})" fill="${palette.leaf}" d="M0 -16Q-9 -42 0 -66Q9 -42 0 -16Z"/>`,
    )
    .join('') +
  `<path fill="${palette.clay}" d="M-15 -24L15 -24L11 0L-11 0Z"/></g>`;

const window = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><rect width="70" height="86" rx="35" fill="#fff" fill-opacity="0.65"/>` +
  `<circle cx="35" cy="34" r="13" fill="${palette.amber}" fill-opacity="0.55"/></g>`;

/** The room behind a figure; without one it serves as a plain background. */
export function room(width: number, height: number, seed: number): string {
  const floor = height * 0.8;
  const scale = Math.min(width, height) / 260;
  return (
    `<defs>${gradient('wall', pick(backdrops, seed, 5))}</defs><rect width="${width}" height="${height}" fill="url(#wall)"/>` +
    window(width * (seed % 2 ? 0.1 : 0.72), height * 0.14, scale) +
    `<rect y="${floor}" width="${width}" height="${height - floor}" fill="${palette.linen}"/>` +
    `<rect y="${floor}" width="${width}" height="${2 * scale}" fill="${palette.stone}"/>` +
    plant(width * (seed % 2 ? 0.88 : 0.12), floor + 14 * scale, scale * 0.9)
  );
}

/** Somebody exercising in a bright room. */
export function drawScene({ width, height, movement, look, moment, seed }: Scene): string {
  const scale = Math.min(width / 250, height / 262);
  const x = width / 2;
  const y = height * 0.89;
  const mat = movement.onMat
    ? `<path fill="${palette.teal}" fill-opacity="0.8" d="M-112 -4L106 -4L116 9L-122 9Z"/>`
    : `<ellipse cx="0" cy="0" rx="58" ry="7" fill="#000" fill-opacity="0.12"/>`;
  return (
    room(width, height, seed) +
    `<g transform="translate(${x} ${y}) scale(${scale})">${mat}${drawFigure(poseAt(movement, moment), look)}</g>`
  );
}
