import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

/** The pictures of one folder in their order. */
export const framesOf = (folder: string) =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.png'))
    .sort()
    .map((name) => join(folder, name));

const edge = (width: number, height: number, share: number, isUpright: boolean) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="edge" ${isUpright ? 'x2="0" y2="1"' : ''}>` +
      `<stop stop-opacity="0"/><stop offset="${share}"/><stop offset="${1 - share}"/><stop offset="1" stop-opacity="0"/>` +
      `</linearGradient></defs><rect width="${width}" height="${height}" fill="url(#edge)"/></svg>`,
  );

/** A drawn frame whose shadow, or whatever else runs out of it, ends softly; `fade` is the share of its width. */
export function softened(file: string, width: number, height: number, fade: number) {
  return sharp(file)
    .resize(width, height, { fit: 'fill' })
    .composite([
      { input: edge(width, height, fade, false), blend: 'dest-in' },
      { input: edge(width, height, 0.05, true), blend: 'dest-in' },
    ]);
}
