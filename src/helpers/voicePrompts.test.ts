/*
 * Checks which folder, file name and number of recordings belong to each voice, and that random
 * draws stay within the existing recordings. `Math.random` is replaced where a draw has to be
 * predictable.
 */
import { settings } from '../api/settings';
import { randomCoachingSounds, staticRestSounds } from './voicePrompts';

const BASE = `${settings.content}audiocoaching/`;

// Otherwise a fixed `Math.random` would carry over into the next test.
afterEach(() => jest.restoreAllMocks());

// The locale makes no difference to the male voice, and without gender and locale the Egyptian one
// speaks.
test.each<[string | undefined, string | undefined, string, number]>([
  ['male', undefined, 'male/rest/6.mp3', 6],
  ['male', 'ar', 'male/rest/6.mp3', 6],
  ['female', 'eg', 'female/egyptian/rest/a (21).mp3', 21],
  [undefined, undefined, 'female/egyptian/rest/a (21).mp3', 21],
  ['female', 'ar', 'female/khaligy/rest/a (30).mp3', 30],
])('the voice for %s in %s', (gender, locale, last, count) => {
  const sounds = staticRestSounds(gender, locale);
  expect(sounds).toHaveLength(count);
  expect(sounds.at(-1)).toBe(BASE + last);
});

test('a set keeps its prompts and draws each rest anew, from the first recording to the last', () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  const set = randomCoachingSounds('female', 'ar');
  expect(set.main1).toBe(`${BASE}female/khaligy/main_1/a (1).wav`);
  expect(set.rest()).toBe(`${BASE}female/khaligy/rest/a (1).mp3`);
  // 0.9999 × 30 is 29.997, rounded down to index 29: recording 30, the last.
  random.mockReturnValue(0.9999);
  expect(set.rest()).toBe(`${BASE}female/khaligy/rest/a (30).mp3`);
});

test('never draws the recording that is missing', () => {
  const random = jest.spyOn(Math, 'random');
  // The 32 numbers without 16 leave 31 recordings. Each value falls in the middle of one slot, so
  // each recording is drawn once: index 15 gives 15.5 / 31 and thus recording 17.
  const drawn = Array.from({ length: 31 }, (_, index) => {
    random.mockReturnValue((index + 0.5) / 31);
    return Number(/\((\d+)\)/.exec(randomCoachingSounds('female', 'ar').main4)?.[1]);
  });
  expect(new Set(drawn).size).toBe(31);
  expect(drawn).not.toContain(16);
  expect(Math.max(...drawn)).toBe(32);
});
