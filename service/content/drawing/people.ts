import boxes from '../media/people/boxes.json';
import { photo } from './shapes';

export type Gender = 'male' | 'female';

/** A person in a pose, such as "omar-press". `tools/figures` draws the pictures. */
export type PersonName = keyof typeof boxes;

const image = (name: PersonName, x: number, y: number, scale: number) => {
  const [width, height] = boxes[name];
  return photo(`service/content/media/people/${name}.webp`, x, y, width * scale, height * scale);
};

/** The feet stand at (x, y). `height` goes from there to the highest point. */
export function standing(name: PersonName, x: number, y: number, height: number): string {
  const [, , left, top, right, bottom] = boxes[name];
  const scale = height / (bottom - top);
  return image(name, x - ((left + right) / 2) * scale, y - bottom * scale, scale);
}

/** In the middle of the given space, as large as fits. The shadow may reach beyond it. */
export function fitted(name: PersonName, x: number, y: number, width: number, height: number): string {
  const [, , left, top, right, bottom] = boxes[name];
  const scale = Math.min(width / (right - left), height / (bottom - top));
  return image(
    name,
    x + width / 2 - ((left + right) / 2) * scale,
    y + height / 2 - ((top + bottom) / 2) * scale,
    scale,
  );
}

/** The whole picture instead of the person in it, for portraits and the like. */
export const framed = (name: PersonName, x: number, y: number, width: number): string =>
  image(name, x, y, width / boxes[name][0]);

/** Much higher than wide: standing rather than bent or lying. */
export function isUpright(name: PersonName): boolean {
  const [, , left, top, right, bottom] = boxes[name];
  return bottom - top > 1.85 * (right - left);
}
