/*
 * Holds drawings of equipment and household things as SVG strings and places them in other
 * pictures. Each drawing is a chain of shapes in a field of 100 by 100, joined when the module
 * loads. Later shapes cover earlier ones, so a shadow, where there is one, comes first. `thing`
 * looks a drawing up by name, then scales and moves it, so the drawings themselves never deal with
 * their final size.
 */
import { brand } from '../drawing/brand';
import { box, disc, shadow, stroke } from './kit';

/**
 * Shared by many of the drawings, so a new value here changes metal parts throughout; the same
 * goes for the dark tone below.
 */
const STEEL = '#8b95a7';
const DARK = '#2b3854';

/**
 * Draws a weight seen from the side, with `x` as its middle and its height spread evenly around y
 * 50, the line on which both bars are centred. `plate(29, 56, DARK, 11)` covers x 23.5 to 34.5 and
 * y 22 to 78. To keep a bar balanced, give the opposite plate the x that adds up to 100, as with
 * 29 and 71.
 */
const plate = (x: number, height: number, colour: string, width = 9) =>
  box(x - width / 2, 50 - height / 2, width, height, colour, 3);

/** Gym equipment and household things, each 100 by 100. */
export const things = {
  dumbbell:
    shadow(50, 78, 36) +
    box(20, 46, 60, 8, STEEL, 3) +
    plate(18, 44, brand.orange, 11) +
    plate(29, 56, DARK, 11) +
    plate(71, 56, DARK, 11) +
    plate(82, 44, brand.orange, 11),
  kettlebell:
    shadow(50, 88, 30) +
    stroke('M34 46C28 16 72 16 66 46', DARK, 9) +
    disc(50, 62, 27, brand.orange) +
    disc(50, 62, 15, brand.white, 0.9) +
    box(33, 84, 34, 6, '#d95600', 3),
  barbell:
    shadow(50, 74, 44) +
    box(3, 47.5, 94, 5, STEEL, 2) +
    plate(14, 36, brand.amber) +
    plate(24, 52, brand.orange) +
    plate(76, 52, brand.orange) +
    plate(86, 36, brand.amber),
  band:
    shadow(50, 84, 32) +
    stroke('M22 28C22 90 78 90 78 28', brand.orange, 7) +
    box(13, 16, 18, 22, DARK, 7) +
    box(69, 16, 18, 22, DARK, 7) +
    box(17, 21, 10, 4, STEEL, 2) +
    box(73, 21, 10, 4, STEEL, 2),
  bottle:
    shadow(50, 92, 20) +
    box(40, 8, 20, 10, DARK, 3) +
    `<path fill="#7cc8e8" d="M40 20H60C60 28 68 30 68 40V84Q68 91 61 91H39Q32 91 32 84V40C32 30 40 28 40 20Z"/>` +
    `<path fill="#3fa7d6" d="M32 54H68V84Q68 91 61 91H39Q32 91 32 84Z"/>` +
    box(38, 36, 4, 44, brand.white, 2, 0.6),
  mat:
    shadow(50, 80, 42) +
    `<path fill="#2b8a8a" d="M30 38H92L80 76H18Z"/>` +
    `<path fill="#237373" d="M30 38L18 76H26L38 38Z"/>` +
    disc(27, 66, 14, '#2b8a8a') +
    disc(27, 66, 9, '#58b3b0') +
    disc(27, 66, 4, '#237373'),
  pullUpBar:
    stroke('M16 92V16H84V92', DARK, 7) +
    stroke('M16 26H84', STEEL, 5) +
    stroke('M30 26H40M60 26H70', brand.orange, 8) +
    stroke('M8 93H26M74 93H92', DARK, 6),
  treadmill:
    shadow(50, 88, 42) +
    stroke('M70 78L80 24', STEEL, 6) +
    stroke('M82 22L66 30', DARK, 8) +
    `<path fill="${DARK}" d="M10 70L82 76V86H10Z"/>` +
    `<path fill="${brand.orange}" d="M14 66L78 72V77L14 71Z"/>` +
    disc(18, 84, 5, STEEL) +
    disc(76, 84, 5, STEEL),
  bike:
    shadow(50, 90, 38) +
    stroke('M20 88H80M34 88L42 60M72 88L66 34', DARK, 6) +
    disc(46, 64, 17, brand.orange) +
    disc(46, 64, 8, brand.white) +
    stroke('M42 60L36 36', STEEL, 6) +
    stroke('M27 34H45', DARK, 8) +
    stroke('M58 28L74 32', DARK, 6) +
    stroke('M46 64L54 74H60', STEEL, 5),
  elliptical:
    shadow(50, 90, 40) +
    stroke('M16 88H84', DARK, 7) +
    disc(70, 66, 17, brand.orange) +
    disc(70, 66, 7, brand.white) +
    stroke('M20 76L70 60M26 66L70 74', STEEL, 5) +
    stroke('M28 66L36 18M44 68L54 24', DARK, 5) +
    stroke('M36 18L28 15M54 24L47 20', brand.amber, 7),
  scale:
    shadow(50, 88, 36) +
    box(14, 20, 72, 66, brand.white, 14) +
    box(14, 76, 72, 10, '#cfd6e2', 5) +
    box(20, 26, 60, 46, '#e9edf4', 10) +
    `<path fill="${brand.navy}" d="M30 54C30 26 70 26 70 54Z"/>` +
    stroke('M50 52L58 39', brand.orange, 3.5) +
    stroke('M37 46L39.500 48M50 36V39M63 46L60.500 48', brand.white, 2),
  glass:
    shadow(50, 90, 24) +
    `<path fill="#d9eef8" d="M26 12H74L67 84Q66 90 60 90H40Q34 90 33 84Z"/>` +
    `<path fill="#4fb3e0" d="M29.500 40Q40 34 50 40T70.500 40L66 82Q65.500 86 60 86H40Q34.500 86 34 82Z"/>` +
    stroke('M36 20L41 76', brand.white, 3, 'stroke-opacity="0.7"'),
  lantern:
    stroke('M50 4V12', '#c18408', 3) +
    `<circle cx="50" cy="14" r="5" fill="none" stroke="#c18408" stroke-width="3"/>` +
    `<path fill="#f2a81d" d="M50 16L68 34H32Z"/>` +
    box(28, 32, 44, 7, '#c18408', 3) +
    `<path fill="#f2a81d" d="M32 38H68L76 58L66 80H34L24 58Z"/>` +
    `<path fill="#ffe9b0" d="M36 42H48V76H38L29 58ZM52 42H64L71 58L62 76H52Z"/>` +
    box(32, 79, 36, 7, '#c18408', 3) +
    box(38, 86, 24, 8, '#f2a81d', 3),
  calendar:
    shadow(50, 90, 34) +
    box(16, 18, 68, 68, brand.white, 10) +
    `<path fill="${brand.orange}" d="M16 38V28Q16 18 26 18H74Q84 18 84 28V38Z"/>` +
    stroke('M34 12V24M66 12V24', DARK, 5) +
    [48, 60, 72].map((y) => [30, 43, 56, 69].map((x) => disc(x, y, 3.6, '#d6dce8')).join('')).join(''),
  report:
    shadow(50, 92, 30) +
    box(22, 10, 56, 80, brand.white, 8) +
    box(38, 5, 24, 11, DARK, 4) +
    [30, 42, 54].map((y, i) => box(32, y, [36, 26, 32][i], 5, '#d6dce8', 2.5)).join('') +
    stroke('M32 78L42 68L52 74L68 62', brand.orange, 4),
} as const;

/**
 * Follows the keys of `things`: a new drawing can be used by name at once, and a misspelled name
 * fails to compile instead of putting "undefined" into the markup.
 */
export type Thing = keyof typeof things;

/**
 * Here `x` and `y` are the centre of the drawing, and `size` is the side of its square. A lantern
 * at (110, 180) with size 170 is scaled by 1.7 and takes up x 25 to 195 and y 95 to 265. The last
 * shift moves the middle of the drawing to the origin before scaling; without it the drawing would
 * hang to the lower right of the point.
 */
export const thing = (name: Thing, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100}) translate(-50 -50)">${things[name]}</g>`;
