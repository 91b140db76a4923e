/*
 * Checks how counts, figures and percentages are written in the three languages. The helpers read
 * the language from the store at each call, so every test sets it first and then compares whole
 * lists, matched by position.
 */
import { resetStore } from '../store/testing';
import { counted, nounAfter, outOf, percent, shownNumber } from '.';

/**
 * Chosen at the borders between noun forms. In Arabic, 102 takes "many" but 103 takes "few",
 * because only the last two digits count and 3 to 10 are "few". 1.5 isn't whole, so it takes
 * "many" without the special ending.
 */
const COUNTS = [0, 1, 2, 3, 10, 11, 100, 102, 103, 1.5];

test.each([
  [
    1,
    [
      '٠ يوم',
      'يوم واحد',
      'يومان',
      '٣ أيام',
      '١٠ أيام',
      '١١ يومًا',
      '١٠٠ يوم',
      '١٠٢ يوم',
      '١٠٣ أيام',
      '١.٥ يوم',
    ],
    ['يوم', 'يوم', 'يوم', 'أيام', 'أيام', 'يومًا', 'يوم', 'يوم', 'أيام', 'يوم'],
  ],
  [
    2,
    [
      '٠ يوم',
      'يوم واحد',
      'يومين',
      '٣ أيام',
      '١٠ أيام',
      '١١ يوم',
      '١٠٠ يوم',
      '١٠٢ يوم',
      '١٠٣ أيام',
      '١.٥ يوم',
    ],
    ['يوم', 'يوم', 'يوم', 'أيام', 'أيام', 'يوم', 'يوم', 'يوم', 'أيام', 'يوم'],
  ],
  [
    3,
    [
      '0 days',
      '1 day',
      '2 days',
      '3 days',
      '10 days',
      '11 days',
      '100 days',
      '102 days',
      '103 days',
      '1.5 days',
    ],
    ['days', 'day', 'days', 'days', 'days', 'days', 'days', 'days', 'days', 'days'],
  ],
] as const)('language %i counts days', (selectedLanguage, phrases, nouns) => {
  resetStore({ appState: { selectedLanguage } });
  expect(COUNTS.map((count) => counted(count, 'day'))).toEqual(phrases);
  expect(COUNTS.map((count) => nounAfter(count, 'day'))).toEqual(nouns);
});

test('two sets follow a preposition in Standard Arabic', () => {
  resetStore({ appState: { selectedLanguage: 1 } });
  // The dual ends differently after a preposition, so "ofSet" is a noun entry of its own.
  expect([counted(2, 'set'), `١ من ${counted(2, 'ofSet')}`]).toEqual(['مجموعتان', '١ من مجموعتين']);
});

test('figures as each language writes them', () => {
  resetStore({ appState: { selectedLanguage: 3 } });
  // Commas group the whole part only; the decimals of 1234.5678 stay together.
  expect([999, 2500, 1234567, 1234.5678, -1500].map(shownNumber)).toEqual([
    '999',
    '2,500',
    '1,234,567',
    '1,234.5678',
    '-1,500',
  ]);
  expect([percent(7), outOf(0, 2000)]).toEqual(['7%', '0 of 2,000']);
  resetStore({ appState: { selectedLanguage: 2 } });
  expect([2500, 82.4].map(shownNumber)).toEqual(['٢٥٠٠', '٨٢.٤']);
  // The escape is the invisible right-to-left mark that `percent` puts first.
  expect([percent(30), outOf(3, 4)]).toEqual(['\u200f٣٠٪', '٣ من ٤']);
});
