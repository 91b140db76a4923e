/*
 * Plays two weeks of one woman's meals on a clock the tests set, eating through the app's pages
 * and comparing what they show with what the service answers. The tests share one phone and one
 * service, and each goes on from the points, meals and stored state that the one before left, so
 * they work only together and in this order. openOn moves the date by closing the app, setting the
 * clock and starting again. All tests but the last call allSay with the expected figures of the
 * day; the last reads the whole range back from the service.
 */
import type { ProfileAnswer } from '../api/records';
import {
  ask,
  isThere,
  killApp,
  names,
  newPhone,
  openPage,
  press,
  service,
  startApp,
  texts,
  ticked,
  type,
  wait,
} from './testing';

/** April 2026; the 4th is a Saturday. */
const at = (day: number, hour = 9, minute = 0) => new Date(2026, 3, day, hour, minute);

beforeAll(async () => {
  newPhone(at(4));
  // The flag has to be on the service before startApp, so that the app can find it at its first
  // load.
  await ask('PATCH /api/user/info', { info: { nut_tour_done: true } });
  await startApp();
});
afterAll(killApp);

/** Opens the app at this time, after it was closed for a while. */
async function openOn(...time: Parameters<typeof at>): Promise<void> {
  // The clock moves while no app runs, so the app meets the new date at its start and not through
  // its own timers.
  killApp();
  jest.setSystemTime(at(...time));
  await startApp();
}
async function restart(): Promise<void> {
  killApp();
  await startApp();
}

interface Figures {
  value: { value: number };
  chartData: { values: number[] };
}
interface Profile {
  data: { Profile: ProfileAnswer };
}

/**
 * The order counts, since toEqual compares the result of ticked() place by place.
 */
const BOUGHT = ['White cheese', 'Tomato'];

const HOME = 'Landing';
const MEALS = 'Nutrations';

async function eat(dish: string, from = MEALS): Promise<void> {
  await openPage(from);
  // On the home the button doesn't name a dish, so the check after it is what proves that the
  // expected meal was opened.
  await press(from === HOME ? 'View meal' : new RegExp(dish));
  expect(texts()).toContain(dish);
  await press('Finish meal', 1.5);
}
/**
 * Kept apart from eat, because the first test ends the app between eating and rating.
 */
const rate = () => press('It was good');

/**
 * Without from, undefined is passed on and eat falls back to its default, the meals tab.
 */
async function eatAndRate(dish: string, from?: string): Promise<void> {
  await eat(dish, from);
  await rate();
}

interface Day {
  /** The next dish on the home tab. */
  next: string;
  /** Kilocalories: those eaten, and those of the day's plan. */
  eaten: number;
  of: number;
  points: number;
}

/** Checks that home tab, meals tab, progress, profile and service agree about today. */
async function allSay({ next, points, ...day }: Day): Promise<void> {
  const isAll = day.eaten >= day.of;
  // The pages group thousands, so 1960 becomes "1,960" here; the service's plain numbers are
  // compared with day.eaten at the end.
  const [eaten, of] = [day.eaten, day.of].map((kcal) => kcal.toLocaleString('en-US'));
  await openPage(HOME);
  // Joined with bars, the dish and its button must be neighbours, as in "Apple with tahini|View
  // meal".
  expect(texts().join('|')).toContain(`${next}|${isAll ? 'Done' : 'View meal'}`);
  await openPage(MEALS);
  // Once the plan is reached, the tab is expected to show the plan's total and no eaten figure;
  // Sunday's 1960 of 1960 goes this way.
  const figures = isAll
    ? ["You've had all of today's calories", `${of} kcal`]
    : ['Calories', eaten, `${of} kcal`];
  expect(texts().join('|')).toContain(figures.join('|'));
  await openPage('GoalTrackingPerUserSub');
  // \D* lets no digit stand between the title and the figure, so 485 can't match the end of a
  // longer number.
  expect(names()).toContainEqual(
    expect.stringMatching(new RegExp(`^Nutrition\\D* ${eaten} +kcal Goal: ${of} kcal$`)),
  );
  await openPage('Profile');
  expect(texts().join('')).toContain(`You have ${points} points`);
  const { value } = await ask<Figures>('GET /metric/progress/nutrition');
  const { data } = await ask<Profile>('GET /api/get_profile');
  expect([value.value, data.Profile.gameinfo?.points]).toEqual([day.eaten, points]);
}

// She begins with 120 points. A meal earns 12 of them on level 3, which ends at 204, and 17 on level 4.

it('Saturday: the app ends before she has said how breakfast was', async () => {
  await eat('Fava beans with bread', HOME);
  await restart();
  await openPage(MEALS);
  await rate();
  // 120 + 12 = 132 points, although the rating came only after the restart.
  await allSay({ next: 'Apple with tahini', eaten: 485, of: 1956, points: 132 });
});

it('Sunday: all five meals, two of them from the home', async () => {
  await openOn(5);
  for (const dish of ['Cheese and cucumber plate', 'Carrot sticks with hummus']) await eatAndRate(dish, HOME);
  for (const dish of ['Pasta with lentil sauce', 'Eggs with greens', 'Yogurt with dates'])
    await eatAndRate(dish);
  // Five meals at 12 points each: 132 + 60 = 192.
  await allSay({ next: 'Eggs with greens', eaten: 1960, of: 1960, points: 192 });
  const { data } = await ask<Profile>('GET /api/get_profile');
  // By action id: the meals, of which there were eleven before, and the days with all meals.
  expect(data.Profile.gameinfo?.actions).toMatchObject({ 2: 11 + 6, 10: 1 });
});

it('Monday: a swap is refused at first, and so are the calories of the new dish', async () => {
  await openOn(6);
  const swapLunch = async () => {
    await openPage(MEALS);
    await press('Swap meal, Lunch');
    await press(/Lentil stew/);
    await press('Swap to this meal', 3);
  };
  // Refuses a single request, so the first swap fails and has to leave the old lunch, while the
  // second goes through.
  service.fault({ path: '/api/sub/replace_element', status: 500, times: 1 });
  await swapLunch();
  await press('Close');
  expect(isThere(/Grilled chicken with rice/)).toBe(true);
  await swapLunch();
  service.fault({ path: '/metric/metric', status: 500, times: 1 });
  await eatAndRate('Lentil stew with rice');
  // A new start on the same day, and the wait after it, give the refused calories time to arrive;
  // without them the service couldn't answer 675.
  await openOn(6);
  await wait(30);
  await allSay({ next: 'Hummus with bread', eaten: 675, of: 1949, points: 204 });
});

it('Tuesday and Wednesday: the same meals twice', async () => {
  await openOn(7);
  await openPage(MEALS);
  await press('Repeat day', 0.5);
  await press(/^Wed/);
  await press('Save', 0.5);
  await press('Yes, repeat them', 6000);
  await eatAndRate('Chickpeas and tomato on bread', HOME);
  // 204 + 12 = 216: at exactly 204 points a meal still earns the amount of level 3. Wednesday's
  // earns 17, which gives 233.
  await allSay({ next: 'Yogurt with dates', eaten: 484, of: 1934, points: 216 });

  await openOn(8);
  await eatAndRate('Chickpeas and tomato on bread', HOME);
  await allSay({ next: 'Yogurt with dates', eaten: 484, of: 1929, points: 233 });
});

it('Thursday: midnight comes while the app is open, and then breakfast', async () => {
  await openOn(9, 23, 50);
  await eatAndRate('Oats with banana', HOME);
  await allSay({ next: 'Warm spiced chickpeas', eaten: 476, of: 1922, points: 250 });
  await openPage(HOME);
  // Takes the clock from 23:50 past midnight without a restart, so the open home has to change to
  // Friday's breakfast by itself.
  await wait(15 * 60);
  await eatAndRate('Fava beans with bread', HOME);
  // The seventh day with a rated meal brings the points of an extra meal.
  await allSay({ next: 'Apple with tahini', eaten: 485, of: 1968, points: 284 });
});

it('Friday and Saturday: what she buys for the next week is bought when that begins', async () => {
  await openOn(10, 20);
  await openPage(MEALS);
  await press("Next week's meals");
  await press('Shopping list');
  for (const article of BOUGHT) await press(article);
  expect(ticked()).toEqual(BOUGHT);
  await press('Back');
  await press('Shopping list');
  // The ticks belong to next week's list, so this week's must show none.
  expect(ticked()).toEqual([]);

  // The 11th is a Saturday, on which the new week begins: the list that was next week's is now the
  // current one and brings its ticks along.
  await openOn(11);
  await openPage(MEALS);
  await press('Shopping list');
  expect(ticked()).toEqual(BOUGHT);
  await eatAndRate('Cheese and cucumber plate', HOME);
  await allSay({ next: 'Carrot sticks with hummus', eaten: 485, of: 1960, points: 301 });
});

it('Sunday: in another language breakfast stays eaten', async () => {
  await openOn(12);
  await eatAndRate('Hummus with bread', HOME);
  await openPage('Settings');
  await press(/^App language/, 0.5);
  await press('عربية فصحى', 1);
  await restart();
  // Banana milk in Arabic, the dish after breakfast: the language has changed and the eaten meal
  // is still known.
  expect(texts()).toContain('موز بالحليب');
  await openPage('Settings');
  await press(/^لغة التطبيق/, 0.5);
  await press('English', 1);
  await restart();
  await allSay({ next: 'Banana milk', eaten: 484, of: 1949, points: 318 });
});

it('Monday: she signs out and in again', async () => {
  await openOn(13);
  await eatAndRate('Chickpeas and tomato on bread', HOME);
  await openPage('Settings');
  await press('Log out', 2);
  await press('I already have an account.');
  await press('Continue with email');
  await type('E-mail', 'sara@example.com');
  await type('Password', 'trivona1');
  await press('Log in', 5);
  await allSay({ next: 'Yogurt with dates', eaten: 484, of: 1934, points: 335 });
});

it('Tuesday: another phone has counted before her, on Wednesday nobody has', async () => {
  await openOn(14);
  const timestamp = new Date().toISOString();
  // This goes past the app and rates no meal, so the calories rise to 500 while the points stay at
  // 335 and breakfast is still next.
  await ask('POST /metric/metric', { metric: ['calories_nut'], value: [500], timestamp });
  await allSay({ next: 'Vegetable omelette', eaten: 500, of: 1934, points: 335 });
  await eatAndRate('Vegetable omelette');
  // 500 + 483 = 983 kcal, and 335 + 17 = 352 points.
  await allSay({ next: 'Carrot sticks with hummus', eaten: 983, of: 1934, points: 352 });

  await openOn(14, 23, 55);
  await openPage(MEALS);
  // Ten minutes from 23:55 lead into Wednesday, where the calories begin at 0 again and the points
  // stay.
  await wait(10 * 60);
  await allSay({ next: 'Oats with banana', eaten: 0, of: 1918, points: 352 });
});

it('the last Friday: the service has each day as she has seen it', async () => {
  await openOn(17);
  const { chartData } = await ask<Figures>('GET /metric/progress/nutrition?from=2026-04-04&to=2026-04-17');
  // Eleven values for a range of fourteen days: the 4th to the 14th have one each, the 15th to the
  // 17th, without a meal, have none.
  expect(chartData.values).toEqual([485, 1960, 675, 484, 484, 476, 485, 485, 484, 484, 983]);
});
