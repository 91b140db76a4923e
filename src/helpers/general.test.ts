/*
 * Checks small helpers for phone numbers, names, clock times, numbers, sorting, queued steps,
 * levels and icons. Where the outcome depends on the language, the test first puts
 * `selectedLanguage` into the store: 2 gives Arabic texts and 3 English ones. The faked timers and
 * the spy on `Math.random` are put back at the end of the test that uses them, so that later tests
 * meet the real ones.
 */
import { settings } from '../api/settings';
import { translate } from '../i18n';
import { resetStore } from '../store/testing';
import { queueAsync, sleep } from './asyncSteps';
import { format24HourToArabic, formatTimeToMinsAndSecs, getMinsAndSecs } from './clock';
import { mapOrder } from './mapOrder';
import { generateRandomValue, hexToRGB, roundToFraction } from './numbers';
import { userFlags, validatePhone } from './phoneNumbers';
import { iconOfUserLevel, iconOfWorkoutStrength, iconOfWorkoutTime } from './statusIcons';
import { parseName, truncate } from './texts';
import { normalizeUserLevel } from './trainingLevel';

// Without a country, "SA" applies. The leading 0 may be missing, and Arabic digits are converted
// before the pattern is tried. Since `$` without the `m` flag matches only at the very end, a
// trailing line break fails. "AE" has no pattern, so no number is valid there.
test.each<[string | undefined, string | undefined, boolean]>([
  ['0512345678', undefined, true],
  ['512345678', 'SA', true],
  ['٠٥١٢٣٤٥٦٧٨', 'SA', true],
  ['+966512345678', 'SA', false],
  ['05123456789', 'SA', false],
  ['0412345678', 'SA', false],
  ['0512345678\n', 'SA', false],
  ['01012345678', 'EG', true],
  ['1512345678', 'EG', true],
  ['01312345678', 'EG', false],
  ['0512345678', 'AE', false],
  [undefined, 'SA', false],
])('the mobile number %s in %s: %s', (number, country, isValid) => {
  expect(validatePhone(number, country)).toBe(isValid);
});

// "EG" has a pattern for mobile numbers but no entry in `COUNTRIES`, hence the empty key.
test('only countries of the table have a flag', () => {
  expect([userFlags('SA'), userFlags('EG')]).toEqual(['saudi', '']);
});

test.each([
  ['Sara Ali Hassan', 'Sara', 'Hassan'],
  ['Sara', 'Sara', ''],
  ['Sara ', 'Sara', ''],
  ['', '', ''],
  [undefined, '', ''],
])('the name %j', (name, firstName, lastName) => {
  expect(parseName(name)).toEqual({ firstName, lastName });
});

test('a text is cut before the word that is too many, whatever white space comes there', () => {
  expect(truncate('a b c d e f g', 6)).toBe('a b c d e f…');
  expect(truncate('a b c d e f', 6)).toBe('a b c d e f');
  // The leading blank is kept and doesn't count as a word; the no-break space and the line break
  // do separate words.
  expect(truncate(' a\u00a0b\nc', 2)).toBe(' a\u00a0b…');
  // In current Unicode, U+180E is no white space and `\s` doesn't match it, yet it has to separate
  // words here.
  expect(truncate('a\u180eb', 1)).toBe('a…');
});

// Hour 0 becomes 12 in the morning, and 12 stays 12 but belongs to the afternoon. Seconds are
// dropped.
test.each([
  ['13:05', '01:05 م', '01:05 PM'],
  ['00:30:59', '12:30 ص', '12:30 AM'],
  ['12:00', '12:00 م', '12:00 PM'],
  ['09:15', '09:15 ص', '09:15 AM'],
])('%s on the clock is %s or %s', (time, arabic, english) => {
  resetStore({ appState: { selectedLanguage: 2 } });
  expect(format24HourToArabic(time)).toBe(arabic);
  resetStore({ appState: { selectedLanguage: 3 } });
  expect(format24HourToArabic(time)).toBe(english);
});

test('minutes and seconds', () => {
  expect(formatTimeToMinsAndSecs(65)).toEqual({ mins: '01', secs: '05' });
  // From 10 on, the value stays a number; smaller ones become padded texts.
  expect(formatTimeToMinsAndSecs(600)).toEqual({ mins: 10, secs: '00' });
  expect(getMinsAndSecs(Number.NaN)).toEqual({ mins: 0, secs: 0, totalTime: Number.NaN });
});

test('colours and numbers', () => {
  expect(hexToRGB('#FF6904')).toBe('rgb(255, 105, 4)');
  expect(hexToRGB('#ff6904', 0.4)).toBe('rgba(255, 105, 4, 0.4)');
  expect(hexToRGB('#ff6904', 0)).toBe('rgb(255, 105, 4)');
  // 1.005 * 100 is slightly below 100.5 and would round to 1; moving the point in the text gives
  // 100.5, then 101 and 1.01. Halves go up, so -2.5 becomes -2.
  expect([roundToFraction(1.005, 2), roundToFraction(82.44, 1), roundToFraction(-2.5, 0)]).toEqual([
    1.01, 82.4, -2,
  ]);
  const random = jest.spyOn(Math, 'random');
  // 0.999 * 3 + 3 is 5.997, cut to 5: the upper limit 6 is never reached.
  random.mockReturnValueOnce(0).mockReturnValueOnce(0.999);
  expect([generateRandomValue(3, 6), generateRandomValue(3, 6)]).toEqual([3, 5]);
  random.mockRestore();
});

test('records follow the order list; unknown ones come first and equal ones keep their places', () => {
  const list = [{ key: 'a' }, { key: 'b', n: 1 }, { key: 'c' }, { key: 'b', n: 2 }];
  // The positions are -1 for "c", 0 for "b" and 1 for "a".
  const sorted = mapOrder(list, ['b', 'a'], 'key');
  expect(sorted).toBe(list);
  expect(sorted).toEqual([{ key: 'c' }, { key: 'b', n: 1 }, { key: 'b', n: 2 }, { key: 'a' }]);
});

test('steps run one after the other, each with the outcome before it', async () => {
  jest.useFakeTimers();
  // The first step is a promise that already runs, the others are functions. `sleep` takes
  // seconds, so the queue needs 500 + 1000 ms.
  const running = queueAsync([
    sleep(0.5).then(() => 1),
    (before) => sleep(1).then(() => [before, 2]),
    (before) => [before, 3],
  ]);
  const done = jest.fn();
  void running.then(done);
  // The second timer starts in a promise callback, which the async variant lets run between
  // timers.
  await jest.advanceTimersByTimeAsync(1499);
  expect(done).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(done).toHaveBeenCalledWith([[1, 2], 3]);
  jest.useRealTimers();
  // An empty list throws at the call itself, not through a rejected promise.
  expect(() => queueAsync([] as never)).toThrow();
});

test('levels on the way to the server and back', () => {
  expect(normalizeUserLevel(3)).toBe(75);
  // Values from 1 to 4 are levels already and lose their fraction. Larger ones are divided by 25
  // and rounded down, so 124 gives 4. What ends outside 1 to 4 becomes 1, as 125 does.
  const back = [3.7, 0, 4, 5, 25, 75, 100, 124, 125, undefined].map((level) =>
    normalizeUserLevel(level, false),
  );
  expect(back).toEqual([3, 1, 4, 1, 1, 3, 4, 4, 1, 1]);
});

test('status icons lie on the content host', () => {
  resetStore({ appState: { selectedLanguage: 3 } });
  const icon = (name: string) => `${settings.content}assets/nut_script/${name}.png`;
  expect([1, 2, 3, 4].map(iconOfUserLevel)).toEqual(
    ['low-signal', 'mid-signal', 'high-signal', 'high-signal'].map(icon),
  );
  expect([30, 31, 60, 61].map(iconOfWorkoutTime)).toEqual(['short', 'med', 'med', 'long'].map(icon));
  // Strength is recognised by its translated label, so the language must be set before these are
  // built.
  const labels = [translate('professional.text'), translate('advanced.text'), translate('average.text'), '?'];
  expect(labels.map(iconOfWorkoutStrength)).toEqual(
    ['high-signal', 'high-signal', 'mid-signal', 'low-signal'].map(icon),
  );
});
