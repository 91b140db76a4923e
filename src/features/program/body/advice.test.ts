/*
 * Checks the calorie and water advice and the classes with worked values, including input that is
 * missing or not a number.
 */
import { calculate_calories, calculateWater, classOf } from './advice';

test.each([
  ['loss', undefined, 1473],
  [undefined, undefined, 1473],
  ['gain', undefined, 2403],
  ['estamina', undefined, 2103],
  ['estamina', 2, 3505],
])('the calories of a day for %s', (weight_target, activity_level, expected) => {
  const user = { info: { weight: 80, fat: 20, weight_target } };
  // The lean mass is 80 × 0.8 = 64 kg, and 370 + 21.6 × 64 = 1752.4. Times 1.2 that is 2102.88,
  // rounded up to 2103 for 'estamina'. 'gain' adds 300 before rounding, and the others take 70%,
  // 1472.016, which becomes 1473.
  expect(calculate_calories({ info: { activity_level } }, user)).toBe(expected);
});

test('what is not known gives no advice', () => {
  expect(calculate_calories({ info: {} }, { info: { weight: 80 } })).toBe('-');
  // A program without info gives no advice, even if the user's figures are complete.
  expect(calculate_calories({}, { info: { weight: 80, fat: 20 } })).toBe('-');
  expect([80, 75, undefined].map((weight) => calculateWater({ info: { weight } }))).toEqual([
    '2.67',
    '2.50',
    '-',
  ]);
});

test('the class of a value', () => {
  // NaN fails every comparison and so ends up as 'normal'.
  const values = [24, 24.5, 25, 29, 29.5, 30, 39, 39.5, 40, Number.NaN];
  expect(values.map(classOf)).toEqual([
    'normal',
    'normal',
    'overweight',
    'overweight',
    'normal',
    'obese',
    'obese',
    'normal',
    'veryObese',
    'normal',
  ]);
});
