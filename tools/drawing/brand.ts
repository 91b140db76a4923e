import { type Point, rounded } from './shapes';

/** The colours that the app's own pictures share. */
export const brand = {
  orange: '#ff6904',
  amber: '#ffa000',
  coral: '#ff6d38',
  navy: '#16213a',
  ink: '#333132',
  gold: '#e0b647',
  cream: '#fff3e4',
  peach: '#ffd9b0',
  sand: '#f7f0e8',
  stone: '#cfc2b4',
  green: '#00c853',
  red: '#e5484d',
  white: '#ffffff',
} as const;

/** The corners of the three parts of the mark, a slanted T with a divided bar, in a square of 24 units. */
export const markCorners: readonly (readonly Point[])[] = [
  [
    [4.3, 4],
    [16.3, 4],
    [14.7, 9.2],
    [2.7, 9.2],
  ],
  [
    [18, 4],
    [22.9, 4],
    [21.3, 9.2],
    [16.4, 9.2],
  ],
  [
    [9.9, 10.9],
    [15.3, 10.9],
    [12.3, 20.6],
    [6.9, 20.6],
  ],
];
export const markParts = markCorners.map((corners) => rounded(corners, 1));
