/*
 * Checks that a body value logged in one place shows the same on the other pages, in the leader
 * board and in the metric history. Each road in ROADS logs one value from a different page and
 * names the body expected afterwards, which allSay then looks for page by page and at the service.
 * Two more tests cover a save whose answer is lost, and a save that must not overwrite a newer
 * weight from another phone. Each test begins with a new phone on 4 April 2026.
 */
import type { LeaderBoard, MetricValue, User } from '../api/records';
import {
  ask,
  isThere,
  killApp,
  leadTo,
  newPhone,
  openPage,
  press,
  scroll,
  service,
  startApp,
  step,
  texts,
  type,
} from './testing';

const MEMBER = 200;

beforeEach(async () => {
  newPhone(new Date(2026, 3, 4, 9));
  await ask('PATCH /api/user/info', { info: { nut_tour_done: true } });
  await startApp();
});
afterAll(killApp);

/** The texts of the newest page from a title on. */
const below = (title: string) => texts().slice(texts().lastIndexOf(title)).join('|');

/**
 * The challenge page may already be in front of its tab from an earlier visit. Its options tell
 * so, and then there is nothing to press.
 */
async function openChallenge(): Promise<void> {
  await openPage('FeedsNavigator');
  if (!isThere('Challenge options')) await press(/^Spring challenge/, 3);
}

/**
 * One step down is a whole unit in the cases below: 82.4 kg becomes 81.4, and 30 % fat becomes 29.
 */
async function loseOne(button: string): Promise<void> {
  await step('less');
  await press(button, 3);
}

interface Body {
  weight: number;
  fat: number;
  /** Kilograms, since the challenge began. */
  lost: number;
  rank: number;
}
/**
 * The weight and the loss have to fit together. The challenge began at 82.4 + 0.7 = 83.1 kg, so
 * 81.4 kg gives a loss of 1.7.
 */
const BEFORE: Body = { weight: 82.4, fat: 30, lost: 0.7, rank: 7 };
const LIGHTER = { ...BEFORE, weight: 81.4, lost: 1.7, rank: 4 };

async function allSay({ weight, fat, lost, rank }: Body): Promise<void> {
  await openChallenge();
  // An unchanged weight leaves the challenge asking for one. After a new one it names 11 April, a
  // week after the day on which the tests run.
  const next = weight === BEFORE.weight ? 'Log your weight' : 'Your weight is saved. .* on 11th April';
  expect(below('Spring challenge')).toMatch(
    new RegExp(`^Spring challenge.${rank}.Ranking.${lost}.weight lost.20.days.${next}`),
  );
  await openPage('PerformanceOverview');
  // The dot before "kg" stands for the bar that joins two texts, as the number and its unit are
  // separate on this page.
  expect(below('My body')).toMatch(new RegExp(`Body weight.${weight}. kg.*Body fat.${fat}%`));
  await openPage('PerformanceWeight');
  expect(below('This week')).toMatch(new RegExp(`^This week.${weight}. kg.*Body weight.${weight}. kg`));
  await openPage('PersonalInfoSettings');
  expect([isThere(`Weight: ${weight}`), isThere(`Body fat: ${fat}`)]).toEqual([true, true]);
  await openPage('Profile');
  expect(below('Body data')).toMatch(new RegExp(`${weight} kg.Weight.*${fat}%.Body fat`));
  await openPage('UserProgress');
  expect(texts()).toEqual(
    expect.arrayContaining(['You finished level 1 of', `Your last weight was ${weight} kg`]),
  );

  const { data = [] } = await ask<LeaderBoard>('GET /api/challenge/leaderBoard/c-1');
  const own = data.find(({ u_id }) => u_id === MEMBER);
  // Each kilogram lost brings 200 points: 0.7 kg gives 140 and 1.7 kg gives 340. Rounding keeps
  // floating-point remainders out of the comparison.
  expect([own?.weight, own?.challenge_weight_points]).toEqual([weight, Math.round(lost * 200)]);
  for (const [metric, value] of Object.entries({ current_weight: weight, current_fat: fat })) {
    const [last] = await ask<MetricValue[]>(`GET /metric/getMetricHistory?metric=${metric}&limit=1`);
    expect([metric, last.value]).toEqual([metric, value]);
  }
}

/**
 * A title, the steps that log the value, and the body that allSay expects. A later test takes the
 * fourth road by its index, so the order matters.
 */
const ROADS: [string, () => Promise<void>, Body][] = [
  [
    'a body fat among the measurements',
    async () => {
      await openPage('PerformanceOverview');
      await press('Log a new value');
      await loseOne('Log your body fat');
      await press('From next week', 3);
    },
    { ...BEFORE, fat: 29 },
  ],
  [
    'a weight on its own page',
    async () => {
      await openPage('PerformanceWeight');
      await press('Log a new value');
      await loseOne('Log your weight');
    },
    LIGHTER,
  ],
  [
    'a weight among the personal details',
    async () => {
      await openPage('PersonalInfoSettings');
      await press(/^Weight: /);
      await loseOne('Log your weight');
      await press('Save');
      await press('From next week', 3);
    },
    LIGHTER,
  ],
  [
    'a weight in the challenge',
    async () => {
      // Needs the challenge in front, which is why the tests that use this road call openChallenge
      // first.
      await press('Log your weight');
      await loseOne('Log your weight');
    },
    LIGHTER,
  ],
  [
    'a weight at the end of a level, on a ruler of whole kilograms',
    async () => {
      // This ruler has no tenths, so the weight ends at 81 instead of 81.4, and the loss is 83.1 -
      // 81 = 2.1 kg.
      await leadTo('UserProgress', { level: 'Level 1' });
      await press(/^Has your weight changed/);
      // The ruler begins five kilograms below the last weight.
      await scroll('Change your weight', (81 - 78) * 8);
      await press('Save');
      await press('Save and continue', 3);
    },
    { ...LIGHTER, weight: 81, lost: 2.1 },
  ],
];

it.each(ROADS)('%s shows everywhere, and the challenge follows', async (_, log, body) => {
  await openChallenge();
  await log();
  await allSay(body);
});

it('a weight whose save arrived without an answer counts as well, and nothing says that it failed', async () => {
  await openChallenge();
  const { fetch } = service;
  // Lets the request reach the service and then drops its answer, so the weight is stored although
  // the app sees a network error.
  service.fetch = async (url, init) => {
    const answer = await fetch(url, init);
    if (init?.method !== 'PATCH' || !String(init.body).includes('"weight"')) return answer;
    // Restored before the error is thrown, so just one answer is lost and whatever the app sends
    // next gets through. The test later compares service.fetch with the original to prove that the
    // loss took place.
    service.fetch = fetch;
    throw new TypeError('Failed to fetch');
  };
  await ROADS[3][1]();
  expect(service.fetch).toBe(fetch);
  expect(texts().join('|')).not.toMatch(/went wrong|connection/i);
  await allSay(LIGHTER);
});

it.each<[string, () => Promise<void>]>([
  [
    'a body fat',
    async () => {
      await openPage('PerformanceOverview');
      await press('Log a new value');
      await loseOne('Log your body fat');
      await press('From next week', 3);
    },
  ],
  [
    'a name',
    async () => {
      await openPage('PersonalInfoSettings');
      await type('Name', 'Sara Omar');
      await press('Save', 3);
    },
  ],
])('%s saved here leaves the weight that another phone has saved meanwhile', async (_, save) => {
  // The app has already started with 82.4 kg. A save that sent its old weight along would put that
  // back over the 79.3.
  await ask('PATCH /api/user/info', { info: { weight: 79.3 } });
  await save();
  const { info } = await ask<User>('GET /api/user/me');
  expect(info?.weight).toBe(79.3);
  await openPage('Profile');
  expect(below('Body data')).toContain('79.3 kg');
});
