/*
 * Feeds each tap the result of the one before, so [0] tapped at 2, 1, 0 and 0 ends as [1, 2, 0].
 */
import { isHeld, tapWeek } from './weekRange';

test('a range of weeks grows and shrinks at its ends only', () => {
  const ranges = [[0]];
  for (const week of [2, 1, 0, 0]) ranges.push(tapWeek(ranges[ranges.length - 1], week));
  expect(ranges).toEqual([[0], [0, 1, 2], [0, 1, 2], [1, 2], [1, 2, 0]]);
  expect(isHeld([0, 1, 2], 1)).toBe(true);
  expect(tapWeek([3], 0)).toEqual([3, 2, 1, 0]);
  expect([tapWeek([3], 3), isHeld([3], 3)]).toEqual([[3], false]);
});
