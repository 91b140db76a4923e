import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import emoji from '@iconify-json/fluent-emoji-flat/chars.json';
import tabler from '@iconify-json/tabler/icons.json';
import { photo } from '../../service/content/drawing/shapes';
import { brand, markParts } from '../drawing/brand';
import { type Lettering, lettering } from '../drawing/text';

export {
  fitted,
  framed,
  type Gender,
  type PersonName,
  standing,
} from '../../service/content/drawing/people';

/** One picture, in units of the design frame. */
export interface Art {
  width: number;
  height: number;
  content: string;
}
export type Arts = Record<string, Art>;

export const art = (width: number, height: number, ...content: string[]): Art => ({
  width,
  height,
  content: content.join(''),
});
export const square = (size: number, ...content: string[]) => art(size, size, ...content);

const bodyOf = (set: { icons: Record<string, { body: string }> }, name: string) => {
  const icon = set.icons[name];
  if (!icon) throw new Error(`There is no picture ${name}`);
  return icon.body;
};

const STICKERS = 'node_modules/@lobehub/fluent-emoji-3d/assets';
const bare = (code: string) => code.replaceAll('-fe0f', '');
const codes = new Map(Object.entries(emoji).map(([code, name]) => [name, code]));
const files = new Map(readdirSync(join(__dirname, '../..', STICKERS)).map((file) => [bare(file), file]));

/** A 3D emoji, placed by its middle. */
export function sticker(name: string, x: number, y: number, size: number, turn = 0): string {
  const file = files.get(`${codes.get(name)}.webp`);
  if (!file) throw new Error(`There is no picture ${name}`);
  const path = `${STICKERS}/${file}`;
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${photo(path, -size / 2, -size / 2, size, size)}</g>`;
}

export const sign = (name: string, colour: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24}) translate(-12 -12)">${bodyOf(tabler, name).replaceAll('currentColor', colour)}</g>`;

export const mark = (x: number, y: number, size: number, colour: string = brand.white, opacity = 1) =>
  `<path transform="translate(${x} ${y}) scale(${size / 24}) translate(-12.800 -12.300)" fill="${colour}" fill-opacity="${opacity}" d="${markParts.join('')}"/>`;

export const words = (text: string, options: Lettering & { fill: string }) =>
  `<path fill="${options.fill}" d="${lettering(text, options).d}"/>`;

export const disc = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`;
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  opacity = 1,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`;
export const shadow = (x: number, y: number, reach: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${reach}" ry="${reach * 0.12}" fill="${brand.navy}" fill-opacity="0.14"/>`;
export const stroke = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

let lastId = 0;
/**
 * A gradient. `turn` is its direction in degrees: 0 is down, 90 to the right. A colour may have an opacity:
 * "#000000/0.7".
 */
export function blend(colours: readonly string[], turn = 0): { defs: string; fill: string } {
  const id = `blend${++lastId}`;
  const [x, y] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const stops = colours.map((colour, i) => {
    const [, solid, opacity = '1'] = /^(#\w+)(?:\/([\d.]+))?$/.exec(colour)!;
    return `<stop offset="${i / (colours.length - 1)}" stop-color="${solid}" stop-opacity="${opacity}"/>`;
  });
  const ends = `x1="${0.5 - x / 2}" y1="${0.5 - y / 2}" x2="${0.5 + x / 2}" y2="${0.5 + y / 2}"`;
  return {
    defs: `<defs><linearGradient id="${id}" ${ends}>${stops.join('')}</linearGradient></defs>`,
    fill: `url(#${id})`,
  };
}

export function ground(
  width: number,
  height: number,
  colours: readonly string[],
  { turn = 0, radius = 0 } = {},
) {
  const { defs, fill } = blend(colours, turn);
  return defs + box(0, 0, width, height, fill, radius);
}

/** Clips the content to a shape. */
export function within(shape: string, ...content: string[]): string {
  const id = `clip${++lastId}`;
  return `<defs><clipPath id="${id}">${shape}</clipPath></defs><g clip-path="url(#${id})">${content.join('')}</g>`;
}

/** A round picture on a coloured ground. */
export function medallion(size: number, colours: readonly string[], ...content: string[]): Art {
  const { defs, fill } = blend(colours, 30);
  const half = size / 2;
  return square(
    size,
    defs,
    disc(half, half, half, fill),
    within(`<circle cx="${half}" cy="${half}" r="${half}"/>`, ...content),
  );
}

const CONFETTI = [brand.orange, brand.amber, '#2b8a8a', '#ff6d9a', '#5b8def'];
/** Paper scraps, evenly spread and always the same. */
export const confetti = (width: number, height: number, count: number, size: number) =>
  Array.from({ length: count }, (_, i) => {
    const x = ((i * 0.618 + 0.13) % 1) * width;
    const y = ((i * 0.381 + 0.07 * (i % 5)) % 1) * height;
    return `<rect transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(i * 47) % 180})" width="${size}" height="${size * 0.5}" rx="${size * 0.15}" fill="${CONFETTI[i % CONFETTI.length]}"/>`;
  }).join('');

export const svgOf = ({ width, height, content }: Art, scale: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
