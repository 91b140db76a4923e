import { after, type Kind, tap, testEndings } from './endAtAnyStep';
import { openPage, press, step } from './testing';

const KINDS: [string, Kind][] = [
  [
    'a meal',
    {
      fill: () => tap('View meal'),
      press: 'Finish meal',
      after: after(
        { next: 'Apple with tahini', kcal: 484, points: 132 },
        { kcal: 484, earned: 12, points: 132, actions: { 1: 6, 2: 12 } },
      ),
    },
  ],
  [
    'a glass of water',
    {
      fill: () => tap('Log water', 'Glass 250 ml'),
      press: 'Add',
      after: after({ litres: 0.25 }, { litres: 0.25, actions: { 1: 6, 2: 11, 7: 1, 9: 1 } }),
    },
  ],
  [
    'a weight in a challenge',
    {
      async fill() {
        await openPage('PerformanceWeight');
        await press('Log a new value');
        await step('less');
      },
      press: 'Log your weight',
      after: after({ weight: 81.4 }, { weight: 81.4, lost: 340 }),
    },
  ],
];

testEndings(KINDS);
