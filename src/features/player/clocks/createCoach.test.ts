/*
 * Runs the coach through whole workouts written as strings of letters and compares the prompts it
 * returns, with "-" where it stays silent. The order of the letters matters, because the coach
 * remembers the previous step and counts exercises.
 */
import { createCoach } from './createCoach';

const sounds = {
  warmup1: 'warmup1',
  main1: 'main1',
  main4: 'main4',
  mainLast: 'mainLast',
  cool1: 'cool1',
  rest: () => 'rest',
};
const NAMES = { w: 'تسخين', m: 'التمرين الرئيسي', c: 'بعد التمرين', x: 'Stretching' };

/** The prompts for `steps`: a small letter is an exercise of that section in `NAMES`, its capital a rest there. */
const hear = (steps: string, lastMainIndex: number) => {
  // A new coach for each run, since its counts live in the closure.
  const follow = createCoach(sounds);
  return [...steps]
    .map((letter) => {
      const name = letter.toLowerCase() as keyof typeof NAMES;
      return follow({ isRest: letter !== name, sectionName: NAMES[name], lastMainIndex }) ?? '-';
    })
    .join(' ');
};

// With exactly four exercises the fourth is also the last: three came before it, and that check
// precedes the one for the last, so `main4` wins.
test.each([
  ['a whole day', 'wWmMmMmMmMmc', 4, 'warmup1 rest main1 rest - rest - rest main4 rest mainLast cool1'],
  ['exactly four exercises', 'mMmMmMm', 3, 'main1 rest - rest - rest main4'],
  ['a single exercise', 'm', 0, 'main1'],
  ['no rests in between', 'mmmmm', 4, 'main1 - - - -'],
  ['resumed at a rest of the cool-down', 'Cc', 3, 'cool1 cool1'],
  ['resumed in the main part', 'MmM', 9, 'rest main1 rest'],
  ['an unknown part', 'xXx', 3, '- rest -'],
])('the coach in %s', (_, steps, lastMainIndex, heard) => {
  expect(hear(steps, lastMainIndex)).toBe(heard);
});

test('without prompts he is silent', () => {
  expect(createCoach(null)({ isRest: false, sectionName: NAMES.m, lastMainIndex: 1 })).toBeUndefined();
});
