/*
 * Covers the helpers around a program: weekday numbers, comparison of nutrition days, the shopping
 * list as text, weekly photos and the limits for a new weight. Each test starts from a fresh store
 * in one language, because names and headings depend on it. Tests that depend on today set a fake
 * clock, which is taken away again afterwards.
 */
import type { NutritionDay, ProgressImage } from '../api/records';
import { translate } from '../i18n';
import { date } from '../platform/dates';
import { resetStore } from '../store/testing';
import { isValidWeight } from './isValidWeight';
import { buildSharePoints, isDayNutrationUnique } from './meals';
import { getImagesUploadedFromProgress, getLatestProgressImageDate } from './progressPhotos';
import {
  convertWeekDaysToBinaryArray,
  convertWeekDaysToNumbers,
  getDayLiteralOrder,
  getDayName,
  getFullDayName,
  shift_schd,
} from './weekDays';

afterEach(() => jest.useRealTimers());
// `void` keeps the hook from returning the result of `resetStore`.
beforeEach(() => void resetStore({ appState: { selectedLanguage: 3 } }));

test('day numbers and training-day arrays', () => {
  expect(convertWeekDaysToBinaryArray([1, 3, 5])).toEqual([1, 0, 1, 0, 1, 0, 0]);
  expect(convertWeekDaysToBinaryArray([1])).toEqual([1]);
  // A list that already holds seven flags keeps its values. In the same way, day numbers pass
  // unchanged through the opposite conversion below.
  expect(convertWeekDaysToBinaryArray([0, 1, 0, 0, 0, 0, 1])).toEqual([0, 1, 0, 0, 0, 0, 1]);
  expect(convertWeekDaysToBinaryArray('1' as unknown as number[])).toEqual([]);
  expect(convertWeekDaysToNumbers([1, 0, 1, 0, 1, 0, 0])).toEqual([1, 3, 5]);
  expect(convertWeekDaysToNumbers([2, 4])).toEqual([2, 4]);
});

test.each([
  ['Saturday', 7, [1, 2, 3, 4, 5, 6, 7]],
  ['Sunday', 8, [2, 3, 4, 5, 6, 7, 1]],
  ['Monday', 9, [3, 4, 5, 6, 7, 1, 2]],
  ['Friday', 13, [7, 1, 2, 3, 4, 5, 6]],
])('on a %s the week starts with today', (_, dayOfMarch, expected) => {
  // The month counts from 0, so 2 is March. At 23:00 local time, a day read in UTC would already
  // be the next one in zones west of Greenwich.
  jest.useFakeTimers({ now: new Date(2026, 2, dayOfMarch, 23) });
  const days = [1, 2, 3, 4, 5, 6, 7];
  // `toBe` compares identity: the array is reordered in place and returned, so callers see their
  // own list change.
  expect(shift_schd(days)).toBe(days);
  expect(days).toEqual(expected);
});

test('the week starts on Saturday in both lists of names', () => {
  // Days run from 1 to 7; a number outside has no name.
  expect([getDayName(1), getDayName(7), getDayName(8)]).toEqual(['Sat', 'Fri', undefined]);
  expect([getFullDayName(1), getFullDayName(7), getFullDayName(0)]).toEqual([
    'Saturday',
    'Friday',
    undefined,
  ]);
  // Up to 10 there is a word for the position; 11 comes back as the number itself.
  expect([getDayLiteralOrder(10), getDayLiteralOrder(11)]).toEqual([expect.stringMatching(/\D/), 11]);
});

test('a day is unique unless another one has the same meals in any order', () => {
  const day = (number: number, ...meals: number[]): NutritionDay => ({
    day: number,
    week: 1,
    sections: meals.map((id) => ({ element: { id: 34 }, items: [{ items: [{ element: { id } }] }] })),
  });
  const one = day(1, 5, 11, 5);
  // `one` is in its own list and doesn't count as its own double, as the next line shows.
  expect(isDayNutrationUnique(one, [one, day(2, 11, 5, 5)])).toBe(false);
  // Repeats count: 5, 11, 5 differs from 11, 11, 5 and from 5, 11, although the same two meals
  // occur in all three.
  expect(isDayNutrationUnique(one, [one, day(2, 11, 11, 5), day(3, 5, 11)])).toBe(true);
});

test('the shopping list as a text', () => {
  // Figs with amount 0 and salt without an amount are left out, and a category with nothing left
  // loses its heading. The key `undefined` goes under the heading for other things.
  const list = {
    Fruit: [
      { name: 'Figs', amount: 0, unit: 'gm' },
      { name: 'Apples', amount: 2, unit: 'box' },
    ],
    Empty: [{ name: 'Salt', unit: 'gm' }],
    undefined: [{ name: 'Tea', amount: '5', unit: 'bag' }],
  };
  const others = translate('NewLevelPopup.category.others');
  expect(buildSharePoints(list)).toBe(`\nFruit:\n-Apples 2 box.\n---\n${others}:\n-Tea 5 bag.`);
  expect(buildSharePoints(undefined)).toBe(' ');
});

describe('weekly photos', () => {
  const photo = (taken: string, postpoint?: ProgressImage['postpoint']): ProgressImage => ({
    code: taken,
    date: taken,
    postpoint,
  });
  const given = (...progressImages: ProgressImage[]) => {
    jest.useFakeTimers({ now: new Date(2024, 2, 20, 9) });
    resetStore({ appState: { progressImages } });
  };

  test('the newest counts, wherever it stands in the list', () => {
    // The photo of 9 March is newer but was taken after a workout. The one without `postpoint`
    // counts as weekly.
    given(
      photo('2024-03-05T20:00:00.000Z', 'progress'),
      photo('2024-2-28'),
      photo('2024-03-09T08:00:00.000Z', 'workout'),
    );
    // The format pads the month but not the day.
    expect(getLatestProgressImageDate()).toBe('2024-03-5');
    expect(getImagesUploadedFromProgress().map(({ code }) => code)).toEqual([
      '2024-03-05T20:00:00.000Z',
      '2024-2-28',
    ]);
  });

  test('one of the first hours of a day, written in a zone where it is still yesterday, is of that day', () => {
    // Half past midnight on 5 March, written two hours further west, reads 22:30 on 4 March.
    // Taking the day from the text would be one day off.
    const taken = date(new Date(2024, 2, 5, 0, 30));
    given(photo(taken.utcOffset(taken.utcOffset() - 120).format()));
    expect(getLatestProgressImageDate()).toBe('2024-03-5');
  });

  // A date without a time is split into its numbers. `Date.parse` would read the padded form as
  // midnight UTC, which is still the day before in zones west of Greenwich.
  test.each(['2024-3-5', '2024-03-05'])('one of %s keeps the day that it names', (day) => {
    given(photo(day));
    expect(getLatestProgressImageDate()).toBe('2024-03-5');
  });

  test('somebody without one is late', () => {
    given(photo('2024-03-19', 'workout'));
    // With only workout photos the date lies one week back, with no photos at all two weeks. From
    // 20 March that gives the 13th and the 6th, so a photo is due either way.
    expect(getLatestProgressImageDate()).toBe('2024-03-13');
    given();
    expect(getLatestProgressImageDate()).toBe('2024-03-6');
    expect(getImagesUploadedFromProgress()).toEqual([]);
  });
});

describe('a new weight', () => {
  const given = (weight?: number, ...subscriptionsChallenges: { id: string }[]) =>
    resetStore({ appState: { user: { info: { weight } } }, challengesState: { subscriptionsChallenges } });

  test('may not lie more than 5 from the last one while a challenge runs', () => {
    given(80, { id: 'a' });
    // Both limits belong to the range, 75 as well as 85, and a weight may come as text.
    expect([74.9, 75, '85', 85.1].map(isValidWeight)).toEqual([false, true, true, false]);
    // Neither 62.9 nor 67.9 is exact in binary, so their raw difference need not be exactly 5, yet
    // the weight must pass.
    given(62.9, { id: 'a' });
    expect(isValidWeight(67.9)).toBe(true);
  });

  test('may be anything else', () => {
    given(80);
    expect(isValidWeight(120)).toBe(true);
    // Without a last weight there is nothing to compare with, even during a challenge.
    given(undefined, { id: 'a' });
    expect(isValidWeight(120)).toBe(true);
  });
});
