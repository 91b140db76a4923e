/*
 * Checks the conversion between strip offsets and body fat in both directions, including offsets
 * and percentages beyond the ends.
 */
import { CELL, fatAt, fatScaleOf, offsetOf } from './fatScale';

const men = fatScaleOf('male');

// Fractions are cut, not rounded: 225 is halfway from 12 to 17, which is 14.5 and gives 14.
it.each([
  [-40, 7],
  [0, 7],
  [149.9, 11],
  [150, 12],
  [225, 14],
  [7 * CELL, 42],
  [5000, 42],
])('%p points along the strip stand for %p percent', (offset, fat) => {
  expect(fatAt(men, offset)).toBe(fat);
});

// Were a percentage to come back one lower, the strip would show another value than it was opened
// with.
it.each(['male', 'female', undefined])(
  'the strip of %p opens at the share of fat that it then shows',
  (gender) => {
    const scale = fatScaleOf(gender);
    const [first, last] = [scale[0].value, scale[scale.length - 1].value];
    for (let fat = first; fat <= last; fat++) expect(fatAt(scale, offsetOf(scale, fat))).toBe(fat);
    expect([offsetOf(scale, 0), offsetOf(scale, 60)]).toEqual([0, CELL * (scale.length - 1)]);
  },
);
