import boxes from '../media/people/boxes.json';
import { photo } from './shapes';

export type Gender = 'male' | 'female';

/** Somebody in a pose, cut out: tools/figures draws them. */
export type PersonName = keyof typeof boxes;

const image = (name: PersonName, x: number, y: number, scale: number) => {
  const [width, height] = boxes[name];
  return photo(`service/content/media/people/${name}.webp`, x, y, width * scale, height * scale);
};

/** With the feet at (x, y); as high as told from there to the highest point. */
export function standing(name: PersonName, x: number, y: number, height: number): string {
  const [, , left, top, right, bottom] = boxes[name];
  const scale = height / (bottom - top);
  return image(name, x - ((left + right) / 2) * scale, y - bottom * scale, scale);
}

/** In the middle of a space, as large as fits; the shadow may run over. */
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

/** The whole picture as it was drawn, such as a portrait. */
export const framed = (name: PersonName, x: number, y: number, width: number): string =>
  image(name, x, y, width / boxes[name][0]);

/** Much higher than wide: standing rather than bent or lying. */
export function isUpright(name: PersonName): boolean {
  const [, , left, top, right, bottom] = boxes[name];
  return bottom - top > 1.85 * (right - left);
}
