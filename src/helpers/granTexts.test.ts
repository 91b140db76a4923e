/*
 * Amounts go as raw text through `State.parseGran` and then into the text helpers, which read the
 * language from the store. The units are checked in Arabic only.
 */
import { State } from '../store/state';
import { resetStore } from '../store/testing';
import { amountWords, granText, granUnit } from './granTexts';

// Arabic nouns are plural after 3 to 10 and singular from 11 on. One and two are words without a
// figure, but beside a large figure the plain noun is needed. 90 seconds are no whole minutes, so
// they become "1:30" without a unit.
test.each([
  ['3x12', '٣ x ١٢', '3 x 12', 'عدة'],
  ['12', '١٢ عدة', '12 reps', 'عدة'],
  ['8 reps', '٨ عدات', '8 reps', 'عدات'],
  ['1 reps', 'عدة واحدة', '1 rep', 'عدة'],
  ['0 reps', 'MAX', 'MAX', ''],
  ['45sec', '٤٥ ثانية', '45 sec', 'ثانية'],
  ['0:05', '٥ ثواني', '5 sec', 'ثواني'],
  ['1:05', '١:٠٥', '1:05', ''],
  ['90sec', '١:٣٠', '1:30', ''],
  ['2min', 'دقيقتين', '2 min', 'دقيقة'],
  ['5:00', '٥ دقايق', '5 min', 'دقايق'],
  ['1.5km', '١.٥ كيلومتر', '1.5 km', 'كيلومتر'],
  ['2 pills', 'حبتين', '2 pills', 'حبة'],
  ['MAX', 'MAX', 'MAX', ''],
  ['لحد التعب', '', '', ''],
])('the amount %s in a list, and its unit beside a large figure', (gran, arabic, english, unit) => {
  resetStore({ appState: { selectedLanguage: 2 } });
  expect([granText(State.parseGran(gran)), granUnit(State.parseGran(gran))]).toEqual([arabic, unit]);
  resetStore({ appState: { selectedLanguage: 3 } });
  expect(granText(State.parseGran(gran))).toBe(english);
});

test('food and free words', () => {
  resetStore({ appState: { selectedLanguage: 2 } });
  // Grams have no noun and are joined from figure and unit. Free text, which `granText` leaves
  // empty, is kept here.
  const words = ['1 cup', '4tbsp', '3whole', '1.5cup', '150gm', 'لحد التعب'].map((gran) =>
    amountWords(State.parseGran(gran)),
  );
  expect(words).toEqual(['كوب واحد', '٤ ملاعق طعام', '٣ وحدات', '١.٥ كوب', '١٥٠ جرام', 'لحد التعب']);
});
