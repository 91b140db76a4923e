/*
 * Checks how amounts of ingredients and descriptions of dishes become text. The functions are
 * called directly with small objects, without a screen; the store and the services are set up
 * again before each test.
 */
import type { IngredientLine } from '../../../../api/records';
import { provide, quietServices } from '../../../../runtime/services';
import { resetStore } from '../../../../store/testing';
import { shortText } from '../meal';
import { alternativesOf, amountText } from './amounts';

beforeEach(() => {
  resetStore({ appState: { selectedLanguage: 3 } });
  // Answers with the part of the key before the first dot, which is why grams appear as "150
  // Nutrition" below.
  provide({ ...quietServices(), translate: (key) => key.split('.')[0] });
});

test('an amount is shown as the plan gives it, and never as a broken number', () => {
  const amounts: [number | string | undefined, string | undefined][] = [
    [150, 'gm'],
    [0.5, 'cup'],
    [1, 'slice'],
    [2, 'slice'],
    ['a pinch', undefined],
    [Number.NaN, 'gm'],
    ['NaN', 'gm'],
    [undefined, 'gm'],
  ];
  expect(amounts.map(([amount, unit]) => amountText(amount, unit))).toEqual([
    '150 Nutrition',
    '0.5 cups',
    '1 slice',
    '2 slices',
    'a pinch',
    '',
    '',
    '',
  ]);
});

test('alternatives of an ingredient follow its amount, or its weight where the units differ', () => {
  const line = (own: IngredientLine): IngredientLine => ({
    ...own,
    replaces: {
      unit: 'cup',
      weight: 100,
      replaces: [{ name: 'Rice', unit: 'cup', quantity: 0.75, weight: 9 }],
    },
  });
  const amountOf = (own: IngredientLine) => alternativesOf(line(own))[0].gran;
  // The units match, so the amount counts and the weight of 999 is ignored: 0.75 * 3 = 2.25.
  expect(amountOf({ amount: 3, gran: 'cup', weight: 999 })).toBe('2.25 cups');
  // The units differ, so the weights decide: 200 / 100 = 2, and 0.75 * 2 = 1.5.
  expect(amountOf({ amount: 3, gran: 'gm', weight: 200 })).toBe('1.5 cups');
  // Without a weight the factor is NaN, which gives an empty text.
  expect(amountOf({ amount: 3, gran: 'gm' })).toBe('');
  expect(alternativesOf({ amount: 3 })).toEqual([]);
  expect(alternativesOf({ amount: 3, replaces: { replaces: null } })).toEqual([]);
});

test('a card shortens what is said about a dish from 70 letters on', () => {
  expect(shortText({ desc: 'a'.repeat(69) })).toHaveLength(69);
  expect(shortText({ notes: 'a'.repeat(70) })).toBe(`${'a'.repeat(60)}...`);
  expect(shortText({})).toBe('');
});
