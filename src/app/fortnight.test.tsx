/*
 * Lives through two weeks of meals on one simulated phone, against a service created in this
 * process and a clock that jest controls. beforeAll hands the phone a stored state and a session,
 * so the app starts with a member signed in. After that each test goes on with the points, meals
 * and settings that the previous one left, so none can be run alone or moved. eat and eatAndRate
 * act through the screen, ask goes straight to the service with the same token, and allSay
 * compares both sides with the expected figures.
 */
import { createService } from '../../service';
import { fakeTime } from '../store/actions/testing';
import { createPhone } from './testing';

// jest lifts this call above the imports, so the replacement is in place before they load; it
// reports a connection and no later change.
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove: () => undefined }),
}));
// Its hooks can't be set up a second time.
jest.mock('@testing-library/react-native', () => jest.requireActual('@testing-library/react-native/pure'));

const service = createService();
/**
 * One phone for all tests: beforeAll creates it, and later starts of the app go through its
 * restart().
 */
let phone: Awaited<ReturnType<typeof createPhone>>;
let token: string;

/** April 2026; the 4th is a Saturday. */
const at = (day: number, hour = 9, minute = 0) => jest.setSystemTime(new Date(2026, 3, day, hour, minute));

/**
 * A body makes the request a POST unless a method is given, as for the PATCH in beforeAll. Without
 * a body, JSON.stringify(undefined) gives undefined and the GET carries none. The token is read at
 * each call, so beforeAll has to set it before the first one.
 */
async function ask(path: string, body?: object, method = body ? 'POST' : 'GET') {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
  const answer = await service.fetch(`http://service${path}`, {
    method,
    headers,
    body: JSON.stringify(body),
  });
  return answer.json();
}

beforeAll(async () => {
  // React reads this global to learn whether updates are expected to run inside act().
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  // jest.setSystemTime works on fake timers only, so this has to come before the first at().
  fakeTime();
  at(4);
  service.reset();
  token = service.tokenOf('member');
  const info = { nut_tour_done: true, isWorkoutTooltipsFinished: true, hear_aboutus: true };
  await ask('/api/user/info', { info }, 'PATCH');
  const user = { id: 200, info: { gender: 'female', finish_wizard: true } };
  const root = { appLang: 'en', selectedLanguage: 3, alreadySelectedLanguage: true, user, '@user': 200 };
  const session = JSON.stringify({ userId: 200, ac: token });
  phone = await createPhone(service, { stored: { root: JSON.stringify(root) }, session });
});
afterAll(() => jest.useRealTimers());

const HOME = 'Landing';
const MEALS = 'Nutrations';

async function eat(dish: string, from = MEALS): Promise<void> {
  await phone.go(from);
  await phone.touch(dish);
  await phone.press('Finish meal', 1500);
}
const rate = () => phone.press('It was good');

async function eatAndRate(dish: string, from?: string): Promise<void> {
  await eat(dish, from);
  await rate();
}

interface Day {
  /** The next dish of the home. */
  next: string;
  /** The day's kilocalories, and those of its own plan. */
  eaten: number;
  of: number;
  points: number;
}

/** Home, tab, progress, profile and service say the same of today. */
async function allSay({ next, eaten, of, points }: Day): Promise<void> {
  await phone.go(HOME);
  // The bars on both sides ask for the whole text, so "Apple" wouldn't be satisfied by "Apple with
  // tahini".
  expect(phone.texts()).toContain(`|${next}|`);
  await phone.go(MEALS);
  // getByRole throws when nothing fits, so the call itself is the check; on the first day it looks
  // for "Calories: 380 / 1505 kcal". When eaten has reached the plan, the sentence is looked for
  // instead.
  if (eaten < of) phone.screen.getByRole('progressbar', { name: `Calories: ${eaten} / ${of} kcal` });
  else expect(phone.texts()).toContain(`You've had all of today's calories|${of} kcal`);
  await phone.go('GoalTrackingPerUserSub');
  // \D before the figure keeps 80 from matching inside 380, and $ ties the goal to the end of the
  // content.
  expect(phone.contentOf('Nutrition')).toMatch(new RegExp(`\\D${eaten} kcalGoal: ${of} kcal$`));
  await phone.go('Profile');
  expect(phone.texts()).toContain(`You have ${points} pts`);
  const { value } = await ask('/metric/progress/nutrition');
  const { data } = await ask('/api/get_profile');
  expect([value.value, data.Profile.gameinfo.points]).toEqual([eaten, points]);
}

const bought = () => {
  // Checked boxes are told by their place among all boxes, not by name. getAllByRole throws if
  // there is no box at all, so an empty result means that there are boxes and none is checked.
  const boxes = phone.screen.getAllByRole('checkbox');
  return phone.screen.queryAllByRole('checkbox', { checked: true }).map((box) => boxes.indexOf(box));
};

/** The app was closed for a while. */
async function openOn(...time: Parameters<typeof at>): Promise<void> {
  // The clock comes first, so that the app already starts in the new time.
  at(...time);
  await phone.restart();
}

// She begins with 120 points. A meal earns 12 of them on level 3, which ends at 204, and 17 on level 4.

it('Saturday: the app ends before she has said how breakfast was', async () => {
  await eat('Fava beans with bread', HOME);
  await phone.restart();
  await phone.go(MEALS);
  await rate();
  await allSay({ next: 'Banana milk', eaten: 380, of: 1505, points: 132 });
});

it('Sunday: all five meals, two of them from the home', async () => {
  await openOn(5);
  for (const dish of ['Cheese and cucumber plate', 'Yogurt with dates']) await eatAndRate(dish, HOME);
  for (const dish of ['Baked fish with salad', 'Yogurt and cucumber', 'Carrot sticks'])
    await eatAndRate(dish);
  // allSay puts bars around next, so this also asks for "Done" right behind the dish.
  await allSay({ next: 'Yogurt and cucumber|Done', eaten: 1130, of: 1130, points: 192 });
  // The 6 added below are Saturday's one meal and Sunday's five; only Sunday was complete, hence
  // the single day.
  const { data } = await ask('/api/get_profile');
  // Meals, of which there were eleven, and days with all of them.
  expect(data.Profile.gameinfo.actions).toMatchObject({ 2: 11 + 6, 10: 1 });
});

it('Monday: a swap is refused at first, and so are the calories of the new dish', async () => {
  await openOn(6);
  const swapLunch = async () => {
    await phone.go(MEALS);
    await phone.press('Swap meal, Lunch');
    await phone.touch('Lentil stew');
    await phone.press('Swap to this meal', 3000);
  };
  // Only one request is refused: the first swap must leave the old lunch in place, and the second
  // one succeeds.
  service.fault({ path: '/api/sub/replace_element', status: 500, times: 1 });
  await swapLunch();
  await phone.press('Close');
  expect(phone.texts()).toContain('Pasta with chicken');
  await swapLunch();
  // The post of the calories is refused once; if it were lost for good, the service would answer 0
  // instead of 450 at the end.
  service.fault({ path: '/metric/metric', status: 500, times: 1 });
  await eatAndRate('Lentil stew');
  await openOn(6);
  await phone.wait(30_000);
  await allSay({ next: 'Vegetable omelette', eaten: 450, of: 1426, points: 204 });
});

it('Tuesday and Wednesday: the same meals twice', async () => {
  await openOn(7);
  await phone.go(MEALS);
  await phone.press('Repeat day', 500);
  await phone.touch({ role: 'checkbox', name: /^Wed/ });
  await phone.press('Save', 500);
  await phone.press('Yes, repeat them', 6000);
  await eatAndRate('Oats with banana', HOME);
  await allSay({ next: 'Carrot sticks', eaten: 300, of: 1280, points: 216 });

  await openOn(8);
  await eatAndRate('Oats with banana', HOME);
  // Wednesday repeats Tuesday's 300 kcal and next dish, but 216 points lie beyond the 204 that end
  // level 3, so this meal earns 17: 233.
  await allSay({ next: 'Carrot sticks', eaten: 300, of: 1505, points: 233 });
});

it('Thursday: midnight comes while the app is open, and then breakfast', async () => {
  await openOn(9, 23, 50);
  await eatAndRate('Cheese and cucumber plate', HOME);
  await allSay({ next: 'Yogurt with dates', eaten: 270, of: 1130, points: 250 });
  await phone.go(HOME);
  // A quarter of an hour in milliseconds, from 23:50 past midnight; the app isn't restarted, so
  // the home has to turn to Friday by itself.
  await phone.wait(15 * 60_000);
  await eatAndRate('Vegetable omelette', HOME);
  // The seventh day with a rated meal is worth a meal more.
  await allSay({ next: 'Apple', eaten: 351, of: 1426, points: 284 });
});

it('Friday and Saturday: what she buys for the next week is bought when that begins', async () => {
  // Only the clock jumps to the evening; the app stays open from the test before.
  at(10, 20);
  await phone.go(MEALS);
  await phone.press("Next week's meals");
  await phone.touch({ role: 'tab', name: 'Shopping list' });
  // /./ fits any checkbox that has a name, so the place alone picks the first and the fifth.
  for (const place of [0, 4]) await phone.touch({ role: 'checkbox', name: /./, at: place });
  expect(bought()).toEqual([0, 4]);
  await phone.press('Back');
  await phone.touch({ role: 'tab', name: 'Shopping list' });
  expect(bought()).toEqual([]);

  // Saturday opens the new week, so the list ticked in advance is now the current one.
  await openOn(11);
  await phone.go(MEALS);
  await phone.touch({ role: 'tab', name: 'Shopping list' });
  expect(bought()).toEqual([0, 4]);
  await eatAndRate('Cheese and cucumber plate', HOME);
  await allSay({ next: 'Yogurt with dates', eaten: 270, of: 1130, points: 301 });
});

it('Sunday: in another language breakfast stays eaten', async () => {
  await openOn(12);
  await eatAndRate('Vegetable omelette', HOME);
  await phone.go('Settings');
  await phone.press('App language', 500);
  await phone.press('عربي', 1000);
  await phone.restart();
  // Apple in Arabic, the dish that follows the eaten breakfast; the same dish is expected in
  // English at the end.
  expect(phone.texts()).toContain('|تفاحة|');
  await phone.go('Settings');
  await phone.press('لغة التطبيق', 500);
  await phone.press('English', 1000);
  await phone.restart();
  await allSay({ next: 'Apple', eaten: 351, of: 1426, points: 318 });
});

it('Monday: she signs out and in again', async () => {
  await openOn(13);
  await eatAndRate('Oats with banana', HOME);
  await phone.go('Settings');
  await phone.press('Log out', 2000);
  await phone.press('I already have an account.');
  await phone.press('Continue with email');
  await phone.type('E-mail', 'sara@example.com');
  await phone.type('Password', 'trivona1');
  await phone.press('Log in', 5000);
  // The same day as before signing out: breakfast is still eaten, and 318 + 17 = 335 points.
  await allSay({ next: 'Carrot sticks', eaten: 300, of: 1280, points: 335 });
});

it('Tuesday: another phone has counted before her, on Wednesday nobody has', async () => {
  await openOn(14);
  // new Date() follows the fake clock, so the calories are counted for the 14th.
  const timestamp = new Date().toISOString();
  await ask('/metric/metric', { metric: ['calories_nut'], value: [500], timestamp });
  await allSay({ next: 'Fava beans with bread', eaten: 500, of: 1505, points: 335 });
  await eatAndRate('Fava beans with bread');
  // 500 from the other phone + 380 for this dish = 880 kcal; only the rated meal brings points,
  // 335 + 17 = 352.
  await allSay({ next: 'Banana milk', eaten: 880, of: 1505, points: 352 });

  await openOn(14, 23, 55);
  await phone.go(MEALS);
  await phone.wait(10 * 60_000);
  await allSay({ next: 'Cheese and cucumber plate', eaten: 0, of: 1130, points: 352 });
});

it('the last Friday: the service has each day as she has seen it', async () => {
  await openOn(17);
  const { chartData } = await ask('/metric/progress/nutrition?from=2026-04-04&to=2026-04-17');
  // The range has fourteen days but eleven values: one for each day from the 4th to the 14th, and
  // none for the three days without a meal.
  expect(chartData.values).toEqual([380, 1130, 450, 300, 300, 270, 351, 270, 351, 300, 880]);
});
