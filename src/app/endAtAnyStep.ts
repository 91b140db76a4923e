import type { GameInfo, LeaderBoard, ProfileAnswer } from '../api/records';
import {
  ask,
  endAfter,
  isThere,
  killApp,
  names,
  newPhone,
  openPage,
  press,
  startApp,
  texts,
  wait,
} from './testing';

const MEMBER = 200;
const METRICS = ['calories_nut', 'water_liters', 'workout_time', 'current_weight', 'game_points'];

async function readPhone() {
  await openPage('Landing');
  const home = texts();
  await openPage('GoalTrackingPerUserSub');
  const figure = (name: string) =>
    Number(
      names()
        .find((one) => new RegExp(`^${name}.*Goal`).test(one))
        ?.match(/[\d.]+/)?.[0] ?? 0,
    );
  const [kcal, litres] = [figure('Nutrition'), figure('Water')];
  await openPage('PerformanceOverview');
  const weight = Number(/([\d.]+) *kg/.exec(texts().join(''))?.[1]);
  await openPage('Profile');
  const points = Number(/You have (\d+) points/.exec(texts().join(''))?.[1]);
  return { next: home[home.indexOf('View meal') - 1], kcal, litres, weight, points };
}

async function readService() {
  const values = await ask<object>('POST /metric/getCurrentMetricsValues', { metrics: METRICS });
  const [kcal, litres, minutes, weight, earned] = Object.values(values).map(({ value }) => value);
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
  const { gameinfo, challenges = [] } = data.Profile;
  const { points, actions } = gameinfo as GameInfo;
  const board = await ask<LeaderBoard>('GET /api/challenge/leaderBoard/c-1');
  const lost = board.data?.find(({ u_id }) => u_id === MEMBER)?.challenge_weight_points;
  return { kcal, litres, minutes, weight, earned, points, actions, lost, days: challenges.length };
}

const read = async () => ({ phone: await readPhone(), service: await readService() });
type Figures = Awaited<ReturnType<typeof read>>;

const BEFORE: Figures = {
  phone: { next: 'Hummus with bread', kcal: 0, litres: 0, weight: 82.4, points: 120 },
  service: {
    ...{ kcal: 0, litres: 0, minutes: 0, weight: 82.4, earned: 0, points: 120, lost: 140, days: 0 },
    actions: { 1: 6, 2: 11 },
  },
};
export const after = (phone: Partial<Figures['phone']>, service: Partial<Figures['service']>): Figures => ({
  phone: { ...BEFORE.phone, ...phone },
  service: { ...BEFORE.service, ...service },
});

export async function tap(...wanted: (string | RegExp)[]): Promise<void> {
  for (const name of wanted) await press(name);
}

export interface Kind {
  /** Everything before the press that counts. */
  fill: () => Promise<unknown>;
  press: string;
  after: Figures;
}

/** Changes of stored data after which the app is ended. After the last number, the service knows everything. */
const STEPS = [0, 1, 2, 3, 4, 5];

/** Tests that what a press records counts once and everywhere, or not at all, whenever the app is ended. */
export function testEndings(kinds: [string, Kind][]): void {
  afterAll(killApp);

  describe.each(kinds)('%s counts once and everywhere, or not at all', (_, kind) => {
    it.each(STEPS)('if the app is ended after %i changes', async (steps) => {
      newPhone(new Date(2026, 3, 6, 12));
      await ask('PATCH /api/user/info', { info: { place: 'gym', nut_tour_done: true } });
      await startApp();
      await wait(5);
      await kind.fill();
      endAfter(steps);
      await press(kind.press);
      killApp();
      await startApp();
      await wait(40);
      if (isThere('Close')) await press('Close');
      const allowed = steps === STEPS.at(-1) ? [kind.after] : [BEFORE, kind.after];
      expect(allowed).toContainEqual(await read());
    });
  });
}
