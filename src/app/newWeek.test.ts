/*
 * Checks that a program week beginning while the phone is offline still has its meals and its
 * ticked shopping list, and that a single reload brings in a change made elsewhere once the line
 * is back. The next week is opened and its list ticked on a Friday with a connection, then
 * Saturday begins either with a fresh start or in the running app.
 */
import type { ProfileAnswer } from '../api/records';
import {
  ask,
  killApp,
  newPhone,
  openPage,
  press,
  service,
  setLine,
  startApp,
  texts,
  ticked,
  wait,
} from './testing';

/** April 2026; the 11th is a Saturday. */
async function startOn(...time: [day: number, hour: number, minute?: number]): Promise<void> {
  killApp();
  jest.setSystemTime(new Date(2026, 3, ...time));
  await startApp();
}
afterEach(killApp);

const BOUGHT = ['White cheese', 'Tomato'];
const [PLANNED, SWAPPED] = ['Cheese and cucumber plate', 'Hummus with bread'];

const breakfast = () => /Breakfast\|(.+?)\|View meal/.exec(texts().join('|'))?.[1];
const loads = () => service.log.filter(({ path }) => path === '/api/get_profile').length;

/**
 * Changes the meal at the service alone, so the app can show the swap after a new load of the
 * profile and not before.
 */
async function swapBreakfastElsewhere(): Promise<void> {
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
  const [meal] = data.Profile.subs?.[0].nutration?.schedule?.[0].sections ?? [];
  const { element, replaces } = meal.items?.[0].items?.[0] ?? {};
  await ask('PUT /api/sub/replace_element', { from: element?.id, to: replaces?.[0].id });
}

it.each([
  ['opened on its Saturday', () => startOn(11, 9)],
  ['open since Friday', () => wait(15 * 60)],
])('a week that begins without a connection has its meals and its list in an app %s', async (_, begin) => {
  newPhone(new Date(2026, 3, 10, 20));
  await ask('PATCH /api/user/info', { info: { nut_tour_done: true } });
  await startApp();
  await openPage('Nutrations');
  await press("Next week's meals");
  await press('Shopping list');
  for (const article of BOUGHT) await press(article);
  await wait(3);
  // The second case waits 15 minutes from 23:50, which ends at 00:05 on Saturday.
  await startOn(10, 23, 50);

  await setLine(false);
  await begin();
  expect(breakfast()).toBe(PLANNED);
  await openPage('Nutrations');
  await press('Shopping list');
  expect(ticked()).toEqual(BOUGHT);

  await swapBreakfastElsewhere();
  // Counted after the swap, because the swap asks for the profile itself.
  const before = loads();
  await setLine(true);
  await wait(60);
  expect(loads()).toBe(before + 1);
  await openPage('Landing');
  expect(breakfast()).toBe(SWAPPED);
});
