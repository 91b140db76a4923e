import { type Arts, fitted, medallion, type PersonName, standing, sticker } from '../kit';
import { type Thing, thing } from '../things';

const GROUNDS = [
  ['#fff0dc', '#ffc98f'],
  ['#e9eff9', '#bccbe6'],
  ['#e5f4ef', '#b3dccf'],
  ['#fdeaf0', '#f5bccd'],
  ['#fff6d6', '#ffdf8a'],
] as const;

/** The pictures without people, by number. */
const SYMBOLS: Record<number, string> = {
  1: 'thumbs-up-medium',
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
  17: 'flexed-biceps-medium',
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
  62: 'clapping-hands-medium',
  63: 'rocket',
  64: 'chequered-flag',
  65: 'smiling-face-with-sunglasses',
  66: 'raising-hands-medium',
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
  78: 'victory-hand-medium',
  79: 'shooting-star',
  80: 'smiling-face-with-smiling-eyes',
  81: 'partying-face',
  82: 'potted-plant',
  83: 'crown',
  84: 'party-popper',
};

const THINGS: Record<number, Thing> = { 40: 'scale', 41: 'glass' };

interface Scene {
  man: PersonName;
  woman: PersonName;
  /** Emoji in the person's hands. */
  prop?: string;
  /** Shows the whole body; otherwise only down to the thighs. */
  isWhole?: boolean;
}

/** The pictures with people: a number with a man, one with a woman. */
const FIGURES: [man: number, woman: number, scene: Scene][] = [
  [20, 21, { man: 'omar-run', woman: 'salma-run', isWhole: true }],
  [23, 24, { man: 'tarek-squat', woman: 'nour-squat', isWhole: true }],
  [30, 43, { man: 'omar-cheer', woman: 'salma-cheer' }],
  [31, 32, { man: 'tarek-serve', woman: 'nour-serve', prop: 'teacup-without-handle' }],
  [33, 34, { man: 'omar-curl', woman: 'nour-curl' }],
  [35, 36, { man: 'tarek-proud', woman: 'salma-proud' }],
  [37, 38, { man: 'omar-serve', woman: 'salma-serve', prop: 'glass-of-milk' }],
  [44, 45, { man: 'tarek-press', woman: 'nour-press' }],
  [46, 49, { man: 'omar-flex', woman: 'nour-flex' }],
  [47, 48, { man: 'omar-proud', woman: 'nour-proud' }],
  [50, 51, { man: 'tarek-walk', woman: 'salma-walk', isWhole: true }],
  [52, 53, { man: 'tarek-serve', woman: 'nour-serve', prop: 'green-salad' }],
  [57, 54, { man: 'omar-present', woman: 'nour-present' }],
  [58, 59, { man: 'tarek-lunge', woman: 'salma-lunge', isWhole: true }],
  [60, 61, { man: 'tarek-wave', woman: 'salma-wave' }],
];

const groundOf = (number: number) => GROUNDS[number % GROUNDS.length];

const figure = (number: number, person: PersonName, { prop, isWhole }: Scene) =>
  medallion(
    100,
    groundOf(number),
    isWhole ? fitted(person, 14, 12, 72, 76) : standing(person, 50, 138, 130),
    prop ? sticker(prop, 52, 66, 28) : '',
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
    ...FIGURES.flatMap(([man, woman, scene]) => [
      [String(man), figure(man, scene.man, scene)] as const,
      [String(woman), figure(woman, scene.woman, scene)] as const,
    ]),
  ].sort(([a], [b]) => Number(a) - Number(b)),
);
