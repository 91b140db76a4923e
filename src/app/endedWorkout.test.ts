import { after, type Kind, tap, testEndings } from './endAtAnyStep';
import { isThere, press, wait } from './testing';

async function train(): Promise<void> {
  await press('Start workout', 6);
  if (isThere('Start the workout')) await press('Start the workout');
  await wait(20 * 60);
  await press('Leave the workout');
}

const KINDS: [string, Kind][] = [
  [
    'a day of a quick challenge',
    {
      async fill() {
        await tap('More', / Plank /, 'Start the challenge');
        await train();
      },
      press: 'I finished my workout',
      after: after({ points: 132 }, { days: 1, earned: 12, points: 132, actions: { 1: 7, 2: 11 } }),
    },
  ],
  [
    "a workout's reward",
    {
      async fill() {
        await tap("Let's train", /^Up next/);
        await train();
        await tap('I finished my workout', 'Just right', 'Continue');
        await wait(5);
      },
      press: 'Close',
      after: after({ points: 132 }, { minutes: 20, earned: 12, points: 132, actions: { 1: 7, 2: 11 } }),
    },
  ],
];

testEndings(KINDS);
