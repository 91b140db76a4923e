/*
 * Ties pictures of bodies to percentages of fat, in one list for 'male' and one for any other
 * gender, undefined included.
 */
import { IMAGES } from '../../ui/assets';
import type { BodyPicture } from './ImagesSlider';

/**
 * The values must rise, because the strip counts up from one picture to the next: half way from 17
 * to 22 it gives 19.
 */
const MALE: readonly BodyPicture[] = [
  { value: 7, image: IMAGES.maleFat7 },
  { value: 12, image: IMAGES.maleFat12 },
  { value: 17, image: IMAGES.maleFat17 },
  { value: 22, image: IMAGES.maleFat22 },
  { value: 27, image: IMAGES.maleFat27 },
  { value: 32, image: IMAGES.maleFat32 },
  { value: 37, image: IMAGES.maleFat37 },
  { value: 47, image: IMAGES.maleFat42 },
];

const FEMALE: readonly BodyPicture[] = [
  { value: 12, image: IMAGES.femaleFat12 },
  { value: 18, image: IMAGES.femaleFat18 },
  { value: 24, image: IMAGES.femaleFat24 },
  { value: 30, image: IMAGES.femaleFat30 },
  { value: 35, image: IMAGES.femaleFat35 },
  { value: 47, image: IMAGES.femaleFat42 },
];

/** Bodies by their share of fat, in percent, the leanest first. */
export const bodyFatPictures = (gender: unknown): readonly BodyPicture[] =>
  gender === 'male' ? MALE : FEMALE;
