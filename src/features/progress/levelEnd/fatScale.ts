import type { PictureSource } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { offsetOf as stripOffset } from '../../../widgets/inputs/pictureStrip';

/** The picture of a body, and its body fat in percent. */
export interface FatStep {
  value: number;
  picture: PictureSource;
}

const steps = (pictures: Record<number, PictureSource>): FatStep[] =>
  Object.entries(pictures).map(([value, picture]) => ({ value: Number(value), picture }));

const MEN = steps({
  7: IMAGES.maleFat5,
  12: IMAGES.maleFat10,
  17: IMAGES.maleFat15,
  22: IMAGES.maleFat20,
  27: IMAGES.maleFat25,
  32: IMAGES.maleFat30,
  37: IMAGES.maleFat35,
  42: IMAGES.maleFat40,
});
const WOMEN = steps({
  12: IMAGES.femaleFat10,
  18: IMAGES.femaleFat16,
  24: IMAGES.femaleFat22,
  30: IMAGES.femaleFat27,
  35: IMAGES.femaleFat33,
  42: IMAGES.femaleFat39,
});

/** From lean to fat. */
export const fatScaleOf = (gender?: string): readonly FatStep[] => (gender === 'male' ? MEN : WOMEN);

/** The width of a picture in the strip. */
export const CELL = 150;

/** The body fat in the middle of the strip after it has moved by `offset`, in whole percent. */
export function fatAt(scale: readonly FatStep[], offset: number): number {
  const x = Math.max(0, Math.floor(offset));
  const place = Math.floor(x / CELL);
  const next = scale[place + 1];
  if (!next) return scale[scale.length - 1].value;
  const { value } = scale[place];
  return Math.floor(value + ((x % CELL) / CELL) * (next.value - value));
}

/** How far the strip has to move to have this body fat in the middle. */
export const offsetOf = (scale: readonly FatStep[], fat: number): number => stripOffset(scale, CELL, fat);
