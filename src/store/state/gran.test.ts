/*
 * Fixes what `parseGran` makes of amounts written as text. The helpers build the expected record
 * for a time, repetitions, a distance, a dose, a food amount or plain text, and the tables pair
 * inputs with them. Separate tables hold the texts that come back untouched and those that come
 * back without spaces and in lower case.
 */
import { parseGran } from './gran';

/**
 * The seconds are not padded: '1:05' is shown as "1:5". Cases add `desc` themselves, because it
 * varies with the way the time is written.
 */
const clock = (min: number, sec: number) => ({ type: 'period', set: 1, min, sec, text: `${min}:${sec}` });
/**
 * Zero repetitions are shown as 'MAX', while `rep` stays 0.
 */
const reps = (set: number, rep: number) => ({
  type: 'single',
  set,
  rep,
  text: rep ? String(rep) : 'MAX',
  desc: 'VerticalWorkout.reps',
});
/**
 * A distance has both `km` and `m`, with the unit not in use at 0.
 */
const metres = (set: number, m: number) => ({
  type: 'single',
  set,
  km: 0,
  m,
  text: String(m),
  desc: 'meter.text',
});
const kilometres = (km: number) => ({
  type: 'single',
  set: 1,
  km,
  m: 0,
  text: String(km),
  desc: 'kilo.meter.text',
});
/**
 * `key` keeps the word as written, 'pill' or 'pills'. For pills `desc` depends on the amount: 2
 * gives the plural, while 0, 0.5 and 1 give the singular.
 */
const dose = (amount: number, key: string, desc: string) => ({
  type: 'supplement',
  amount,
  key,
  text: String(amount),
  desc,
});
/**
 * Here `key` is a uniform name: 'grams' becomes 'gm' and 'tsp' becomes 'teaspoon'.
 */
const food = (amount: number, key: string, desc: string) => ({
  type: 'nutration',
  amount,
  key,
  text: String(amount),
  desc,
});
const text = (shown: string) => ({ type: 'text', text: shown, desc: '' });

describe('parseGran', () => {
  // The number before the x becomes `set` in '2x30sec', but with a clock time, as in '3x0:30',
  // `set` stays 1. A fraction of a minute turns into seconds: '1.5 min' is 1 minute and 0.5 * 60 =
  // 30 seconds. A bare number is read as repetitions in the two-digit cases '45' and '00'.
  test.each([
    ['0:30', { ...clock(0, 30), desc: 'VerticalWorkout.sec' }],
    ['00:45', { ...clock(0, 45), desc: 'VerticalWorkout.sec' }],
    ['1:05', { ...clock(1, 5), desc: 'VerticalWorkout.min' }],
    ['3x0:30', { ...clock(0, 30), desc: 'VerticalWorkout.sec' }],
    ['30 sec', { ...clock(0, 30), desc: 'seconds.text' }],
    ['30 seconds', { ...clock(0, 30), desc: 'seconds.text' }],
    ['2x30sec', { ...clock(0, 30), set: 2, desc: 'seconds.text' }],
    ['5mins', { ...clock(5, 0), desc: 'Date.Minutes' }],
    ['1min30sec', { ...clock(1, 30), desc: 'VerticalWorkout.min' }],
    ['1.5 min', { ...clock(1, 30), desc: 'VerticalWorkout.min' }],
    ['2 km', kilometres(2)],
    ['1.5km', kilometres(1.5)],
    ['2x400m', metres(2, 400)],
    ['3x12', reps(3, 12)],
    ['3 x 12', reps(3, 12)],
    ['4X10', reps(4, 10)],
    ['12 REPS', reps(1, 12)],
    ['10_rep', reps(1, 10)],
    ['3x12 reps', reps(3, 12)],
    ['3 sets x 12 reps', reps(1, 12)],
    ['45', reps(1, 45)],
    [' 10 ', reps(1, 10)],
    ['00', reps(1, 0)],
    ['0 reps', reps(1, 0)],
    ['2 pills', dose(2, 'pills', 'grains.text')],
    ['1 pill', dose(1, 'pill', 'grain.text')],
    ['0 pills', dose(0, 'pills', 'grain.text')],
    ['0.5 pill', dose(0.5, 'pill', 'grain.text')],
    ['2 scoops', dose(2, 'scoops', 'scoop.text')],
    ['1 slice', food(1, 'slice', 'slices.text')],
    ['100 grams', food(100, 'gm', 'Nutrition.units.gram')],
    ['33.333333333333336gm', food(33.333333333333336, 'gm', 'Nutrition.units.gram')],
    ['1 tsp', food(1, 'teaspoon', 'tea.spoon.text')],
    ['2 tablespoons', food(2, 'tablespoon', 'table.spoon.text')],
    ['1.5 cup', food(1.5, 'cup', 'cup.text')],
    ['.5 cup', food(0.5, 'cup', 'cup.text')],
    ['1 cup rice', food(1, 'cup', 'cup.text')],
    ['1 whole', food(1, 'whole', 'amount.text')],
  ])('reads %j', (gran, expected) => {
    expect(parseGran(gran)).toEqual(expected);
  });

  // Small differences decide: '3x12 reps' is read but '3 x 12 reps' is not, and the single digits
  // '5' and '0' stay text, unlike '45'.
  test.each([
    ...[
      '3 x 12 reps',
      '3 x 2 min',
      '5',
      '0',
      'x10',
      'MAX',
      'AMRAP',
      '8-10',
      '1/2 cup',
      '2 حبة',
      '1.5',
      '12.',
    ],
    '',
  ])('leaves %j as it is', (gran) => {
    expect(parseGran(gran)).toEqual(text(gran));
  });

  // Unlike in the table above, the text that comes back has changed: '500 mg daily' loses its
  // spaces and '2x200ML' its capitals.
  test.each([
    ['1 scoop', '1scoop'],
    ['100g', '100g'],
    ['2 Eggs', '2eggs'],
    ['200 ml', '200ml'],
    ['2x200ML', '2x200ml'],
    ['500 mg daily', '500mgdaily'],
  ])('finds no unit in %j', (gran, shown) => {
    expect(parseGran(gran)).toEqual(text(shown));
  });

  // The phrase is found inside a longer text and becomes the `key`. The amount is an empty text
  // rather than 0, so it cannot be taken for a dose of nothing.
  test('a dose that the label tells has no amount', () => {
    const key = 'حسب الجرعة المقترحة';
    expect(parseGran(`كبسولة ${key} علي المنتج يوميا`)).toEqual({
      type: 'supplement',
      amount: '',
      text: '',
      key,
      desc: 'supplement.doseByLabel',
    });
    // Null gives an empty plain text, here without a `desc`.
    expect(parseGran(null)).toEqual({ type: 'text', text: '' });
  });
});
