import type { NutritionDay } from '../api/records';
import {
  addToCart,
  addToCart_nextWeek,
  forgetRepeats,
  getNutrition,
  getNutritionNextWeek,
  setRepeats,
} from './actions';
import { serve } from './actions/testing';
import { readOlderWeeks } from './mealWeeks';
import { State } from './state';
import { resetStore } from './testing';

const on = (day: string) => jest.setSystemTime(new Date(`${day}T12:00`));
beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const carts = () => [State.getCart(), State.getCart(true)];
const repeats = () => [State.getShadowNutration(), State.getShadowNutration(true)];

test('the plan of the next week is that of this week from its Saturday on, until a newer one is loaded', async () => {
  const { dispatch } = resetStore({ subsState: { subs: [{ id: 7, program_id: 1 }] } });
  const plan = (title: string) => ({ schedule: [{ day: 1, week: 1, title }] });
  const load = async (thisWeek: object | undefined, next: object) => {
    serve({ 'GET /nut_program': { body: thisWeek }, 'GET /nut_program_nw': { body: next } });
    if (thisWeek) await dispatch(getNutrition(0));
    await dispatch(getNutritionNextWeek());
  };
  const shown = () =>
    [false, true].map((isNext) => State.getSchdEntry(State.getDefaultSub(), 1, 1, 2, isNext)?.title);

  on('2026-12-25');
  await load(plan('first'), plan('second'));
  expect(shown()).toEqual(['first', 'second']);
  on('2026-12-26');
  expect(shown()).toEqual(['second', undefined]);
  // Only the next week is loaded, as after a change of settings that begins with it.
  await load(undefined, plan('third'));
  expect(shown()).toEqual(['second', 'third']);
  await load(plan('second, swapped'), plan('third'));
  expect(shown()).toEqual(['second, swapped', 'third']);
  on('2027-01-20');
  expect(shown()).toEqual(['third', undefined]);
  // The service had no meals for the week yet.
  await load(plan('fourth'), {});
  on('2027-01-23');
  expect(shown()).toEqual(['fourth', undefined]);
});

test('meals planned before a change of settings never become those of this week', async () => {
  const { dispatch } = resetStore({
    appState: { nextWeekNutrition: { schedule: [{ day: 1, week: 1 }], saturday: '2026-12-26' } },
    subsState: { subs: [{ id: 7, program_id: 1 }] },
  });
  on('2026-12-25');
  serve({ 'GET /nut_program': { body: { weeks: 5 } }, 'GET /nut_program_nw': 'no answer' });
  await dispatch(getNutrition(0));
  await dispatch(getNutritionNextWeek());
  on('2026-12-26');
  expect(State.getWeekNutrition()).toMatchObject({ weeks: 5 });
});

test('a plan of an older version, which names no week, stays that of the next week', () => {
  on('2026-12-26');
  const nextWeekNutrition = { schedule: [] };
  resetStore({ appState: { nextWeekNutrition } });
  expect(State.getNextWeekNutrition()).toBe(nextWeekNutrition);
});

test('what was ticked for a week shows in that week', () => {
  const { dispatch } = resetStore();
  on('2026-12-25');
  dispatch(addToCart(['rice']));
  dispatch(addToCart_nextWeek(['eggs']));
  expect(carts()).toEqual([['rice'], ['eggs']]);
  on('2027-01-02');
  expect(carts()).toEqual([[], []]);
  on('2026-12-26');
  expect(carts()).toEqual([['eggs'], []]);
  dispatch(addToCart_nextWeek(['milk']));
  expect(carts()).toEqual([['eggs'], ['milk']]);
  // After a flight to the west, it can be the day before again.
  on('2026-12-25');
  expect(carts()).toEqual([[], ['eggs']]);
});

test('next week repeats the days of this one until it has repeats of its own, which stay from then on', () => {
  const { dispatch } = resetStore();
  on('2026-03-05');
  dispatch(setRepeats([null, 1]));
  expect(repeats()).toEqual([
    [null, 1],
    [null, 1],
  ]);
  dispatch(setRepeats([null, null, 2], true));
  dispatch(setRepeats([null, null, null, 3]));
  const own = [null, null, 2];
  expect(repeats()).toEqual([[null, null, null, 3], own]);
  on('2026-03-07');
  expect(repeats()).toEqual([own, own]);
  dispatch(setRepeats([], true));
  expect(repeats()).toEqual([own, []]);
  on('2026-03-28');
  dispatch(setRepeats([null, 1]));
  expect(repeats()).toEqual([
    [null, 1],
    [null, 1],
  ]);
});

test('a new plan ends the repeats of its weeks', () => {
  const { dispatch } = resetStore();
  on('2026-03-05');
  dispatch(setRepeats([null, 1]));
  dispatch(forgetRepeats(true));
  expect(repeats()).toEqual([[null, 1], []]);
  dispatch(setRepeats([null, null, 2], true));
  dispatch(forgetRepeats());
  expect(repeats()).toEqual([[], []]);
});

test('somebody else who signs in finds neither ticks nor repeats', () => {
  const { dispatch } = resetStore({ appState: { ac: 'T1', user: { id: 1, info: {} } } });
  for (const change of [addToCart(['rice']), addToCart_nextWeek(['eggs']), setRepeats([null, 1], true)])
    dispatch(change);
  dispatch({ type: 'LoginSucc', data: { ac: 'T2', user: { id: 2, info: {} } } });
  expect([carts(), repeats()]).toEqual([
    [[], []],
    [[], []],
  ]);
});

test('ticks of an older version are of the last load, and its ended repeats have ended', () => {
  on('2026-03-07');
  const entry = (day: number) => ({ day, week: 1 }) as NutritionDay;
  const stored = {
    cartItems: ['rice'],
    cartItemsNextWeek: ['eggs'],
    subLastRetrieve: '2026-03-06',
    shadowNutration: [null, 1, entry(3), entry(1)],
  };
  readOlderWeeks(stored);
  resetStore({ appState: stored });
  expect(carts()).toEqual([['eggs'], []]);
  expect(State.getShadowNutration()).toEqual([null, 1, null, entry(1)]);
});
