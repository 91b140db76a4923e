import type { GoalTrackingPrefs, NotificationSystem, ProfileAnswer, UserInfo } from '../api/records';
import {
  ask,
  beElsewhere,
  killApp,
  newPhone,
  openPage,
  press,
  setLine,
  startApp,
  texts,
  wait,
} from './testing';

const CUP = 9;
const water: NotificationSystem['water'] = { enabled: true, times_per_day: 3 };
const goal_tracking_prefs: GoalTrackingPrefs = { goals: { steps: 7777 }, minimizedScreens: [] };

beforeAll(async () => {
  newPhone(new Date(2026, 3, 6, 9));
  await ask('PATCH /api/user/info', { info: { nut_tour_done: true } });
  for (const day of [4, 5]) await ask('POST /api/sub/follow', { day, week: 3, type: 1 });
  await startApp();
});
afterAll(killApp);

const change = (info: UserInfo) => () => ask('PATCH /api/user/info', { info });

async function known() {
  const { info } = await ask<{ info: UserInfo }>('GET /api/user/me');
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
  const { subs = [], gameinfo } = data.Profile;
  return {
    water: info.notification_system?.water,
    meals: info.notification_system?.meals?.length,
    steps: info.goal_tracking_prefs?.goals?.steps,
    hasEaten: info.goal_tracking_prefs?.started_nutration,
    follow: subs[0].range?.follow,
    cups: gameinfo?.actions?.[CUP],
  };
}

async function eat(): Promise<void> {
  await openPage('Nutrations');
  await press(/Hummus with bread/);
  await press('Finish meal', 3);
}
async function saveReminders(): Promise<void> {
  await openPage('NotificationsSettings');
  await press('Save', 3);
}
async function goOn(): Promise<void> {
  await openPage('Landing');
  await press('Workouts', 3);
  await press('Start the new week');
  await press("Let's go", 3);
}
async function drinkTwice(): Promise<void> {
  for (const _ of [1, 2]) {
    await openPage('Landing');
    await press('Log water');
    await press('Add');
    await press('Water settings');
  }
}

type Step = () => Promise<unknown>;
// biome-ignore format: a line for each case
const CASES: [change: string, elsewhere: Step, here: Step, left: Partial<Awaited<ReturnType<typeof known>>>][] = [
  ['a goal stays when a meal is eaten here', change({ goal_tracking_prefs }), eat, { steps: 7777, hasEaten: true }],
  ['reminders of water stay when those of meals are saved here',
    change({ notification_system: { water } }), saveReminders, { water, meals: 5 }],
  ['a week that has begun there is not skipped here', () => ask('POST /api/sub/moveweek', {}), goOn, { follow: { week: 4, day: 1 } }],
];

/** The app has been open here all the time, and hasn't loaded the change. */
it.each(CASES)('done on another device: %s', async (_, elsewhere, here, left) => {
  await elsewhere();
  await here();
  expect(await known()).toMatchObject(left);
});

it('what was done here without a line counts beside the same on another device', async () => {
  await setLine(false);
  await drinkTwice();
  const actions = [{ id: CUP, quantity: 3 }];
  await ask('POST /api/useraction/log_actions', { actions, calc_points: true });
  await setLine(true);
  await wait(30);
  expect(await known()).toMatchObject({ cups: 5 });
});

it('a return to the app shows what was changed there', async () => {
  await change({ name: 'Salma', water_goal: 12 })();
  await beElsewhere(120);
  await openPage('Landing');
  expect(texts().join('')).toMatch(/Salma.* of 3,000 ml/);
});

it('after an hour away, a workout that was done there is no longer offered', async () => {
  await openPage('Landing');
  expect(texts()).toContain('Up next · Day 1');
  await ask('POST /api/sub/follow', { day: 1, week: 4, type: 1 });
  await beElsewhere(3700);
  expect(texts()).toContain('Up next · Day 2');
});
