/*
 * Draws the small single-colour signs for diets on a square of 96 by 96, by combining a shape and
 * a colour chosen by name.
 */
import { palette } from './palette';
import { picture } from './shapes';

const COLOURS = { orange: palette.orange, white: palette.white, gray: palette.clay };

/**
 * Turns around (48, 76), the leaf's lower tip, so the two leaves of `vegan` spread from one point
 * above the stem.
 */
const leaf = (turn: number) =>
  `<path transform="rotate(${turn} 48 76)" d="M48 76C26 66 22 38 48 14C74 38 70 66 48 76Z"/>`;

const SHAPES = {
  /** A fork and a knife. */
  all: '<path d="M26 12v24a10 10 0 0 0 7 9v39h8V45a10 10 0 0 0 7-9V12h-6v20h-5V12h-6v20h-5V12ZM60 12v72h8V54h8V34c0-12-7-20-16-22Z"/>',
  vegetarian: `${leaf(0)}<rect x="45" y="70" width="6" height="18" rx="3"/>`,
  vegan: `${leaf(-48)}${leaf(48)}<rect x="45" y="66" width="6" height="22" rx="3"/>`,
};

export type Diet = keyof typeof SHAPES;
export type DietColour = keyof typeof COLOURS;
/**
 * Follows `SHAPES`, so a new shape is listed without further changes.
 */
export const DIETS = Object.keys(SHAPES);

export const drawDiet = (diet: Diet, colour: DietColour): string =>
  picture(96, 96, `<g fill="${COLOURS[colour]}">${SHAPES[diet]}</g>`);
