import type { Gender } from '../../../service/content/drawing/figure';
import { type MovementName, movements, poseAt } from '../../../service/content/drawing/movements';
import { brand } from '../../drawing/brand';
import { type Arts, lookFor, medallion, type Pose, person, shadow, sticker } from '../kit';
import { poses } from '../poses';
import { type Thing, thing } from '../things';

const GROUNDS = [
  ['#fff0dc', '#ffc98f'],
  ['#e9eff9', '#bccbe6'],
  ['#e5f4ef', '#b3dccf'],
  ['#fdeaf0', '#f5bccd'],
  ['#fff6d6', '#ffdf8a'],
] as const;

/** The pictures that need nobody on them, by number. */
const SYMBOLS: Record<number, string> = {
  1: 'thumbs-up-medium-light',
  2: 'alarm-clock',
  3: 'glowing-star',
  4: 'hugging-face',
  5: 'droplet',
  6: 'sun-with-face',
  7: 'trophy',
  8: 'cup-with-straw',
  9: 'bullseye',
  10: 'spiral-calendar',
  11: 'sunrise',
  12: 'chart-increasing',
  13: 'green-salad',
  14: 'sweat-droplets',
  15: 'fire',
  16: '1st-place-medal',
  17: 'flexed-biceps-medium-light',
  18: 'running-shoe',
  19: 'balloon',
  22: 'high-voltage',
  25: 'sports-medal',
  26: 'star',
  27: 'hundred-points',
  28: 'basketball',
  29: 'bicycle',
  39: 'potable-water',
  42: 'water-wave',
  55: 'footprints',
  56: 'four-leaf-clover',
  62: 'clapping-hands-medium-light',
  63: 'rocket',
  64: 'chequered-flag',
  65: 'smiling-face-with-sunglasses',
  66: 'raising-hands-medium-light',
  67: 'avocado',
  68: 'hiking-boot',
  69: 'sparkles',
  70: 'winking-face',
  71: 'mending-heart',
  72: 'lemon',
  73: 'confetti-ball',
  74: 'sleeping-face',
  75: 'seedling',
  76: 'star-struck',
  77: 'chart-decreasing',
  78: 'victory-hand-medium-light',
  79: 'shooting-star',
  80: 'smiling-face-with-smiling-eyes',
  81: 'partying-face',
  82: 'potted-plant',
  83: 'crown',
  84: 'party-popper',
};

const THINGS: Record<number, Thing> = { 40: 'scale', 41: 'glass' };

/** Somebody in motion: a number for men and one for women. */
const FIGURES: [man: number, woman: number, pose: Pose, prop?: string][] = [
  [20, 21, poses.run],
  [23, 24, poseAt(movements.squat, 0.5)],
  [30, 43, poses.cheer],
  [31, 32, poses.stand, 'teacup-without-handle'],
  [33, 34, poses.dumbbells],
  [35, 36, poses.handsOnHips],
  [37, 38, poses.hold, 'glass-of-milk'],
  [44, 45, poses.lift],
  [46, 49, poses.flex],
  [47, 48, poses.thumb],
  [50, 51, poses.walk],
  [52, 53, poses.hold, 'green-salad'],
  [57, 54, poses.present, 'droplet'],
  [58, 59, poseAt(movements['lunge' satisfies MovementName], 0.5)],
  [60, 61, poses.wave],
];

const groundOf = (number: number) => GROUNDS[number % GROUNDS.length];

const figure = (number: number, gender: Gender, pose: Pose, prop?: string) =>
  medallion(
    100,
    groundOf(number),
    shadow(50, 93, 24),
    person(pose.view === 'side' ? 47 : 50, 93, 80, pose, lookFor(gender, number, { top: brand.orange })),
    prop ? sticker(prop, pose === poses.present ? 76 : 50, pose === poses.present ? 28 : 45, 17) : '',
  );

/** What the smart messages show, by number. */
export const messages: Arts = Object.fromEntries(
  [
    ...Object.entries(SYMBOLS).map(
      ([n, name]) => [n, medallion(100, groundOf(Number(n)), sticker(name, 50, 50, 62))] as const,
    ),
    ...Object.entries(THINGS).map(
      ([n, name]) => [n, medallion(100, groundOf(Number(n)), thing(name, 50, 50, 66))] as const,
    ),
    ...FIGURES.flatMap(([man, woman, pose, prop]) => [
      [String(man), figure(man, 'male', pose, prop)] as const,
      [String(woman), figure(woman, 'female', pose, prop)] as const,
    ]),
  ].sort(([a], [b]) => Number(a) - Number(b)),
);
