/*
 * Checks each day in both writing directions by replacing the answer of `isRightToLeft`; missing
 * and invalid days have to give an empty text.
 */
import { direction } from '../platform/direction';
import { resetStore } from '../store/testing';
import { shownDate } from './shownDate';

beforeEach(() => void resetStore());

test.each([
  ['2026-03-05', '5th March, 2026', '٥ مارس\u060c ٢٠٢٦'],
  [undefined, '', ''],
  [null, '', ''],
  ['never', '', ''],
])('%s reads %s', (day, english, arabic) => {
  // The same spy is turned round below, so each row runs in both directions.
  const turned = jest.spyOn(direction, 'isRightToLeft').mockReturnValue(false);
  expect(shownDate(day)).toBe(english);
  turned.mockReturnValue(true);
  expect(shownDate(day)).toBe(arabic);
  // Without the direction mark, the reader would see the month first.
  if (arabic) expect(shownDate(day, 'D/M')).toBe('٥\u200f/٣');
});
