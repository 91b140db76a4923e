import type { User } from '../../api/records';
import { resetCalendarAndNut } from '../actions/setters';
import { root } from '../root';
import { resetStore } from '../testing';
import type { MarkedMeal } from '../types';
import { State } from './index';

const user = (id: number, reg_method = 'mobile'): User => ({ id, info: { reg_method } });
const signIn = (id: number) => root.dispatch({ type: 'LoginSucc', data: { ac: `T${id}`, user: user(id) } });
const signOut = () => root.dispatch({ type: 'Logout' });

const start = (reg_method?: string, markedMeals: MarkedMeal[] = []) =>
  resetStore({ appState: { ac: 'T1', user: user(1, reg_method), markedMeals } });

// A Sunday, just after midnight.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 1, 0, 30) }));
afterEach(() => jest.useRealTimers());

test.each<[string, () => unknown, boolean]>([
  ['the first load of a day, which began earlier', () => root.dispatch(resetCalendarAndNut()), true],
  ['a sign-out', () => [signOut(), signIn(1)], true],
  ["somebody else's visit", () => [signOut(), signIn(2), signOut(), signIn(1)], true],
  [
    'a clean-up for somebody else',
    () => [signIn(2), root.dispatch({ type: 'RESET_MarkedMeals' }), signIn(1)],
    true,
  ],
  ['a clean-up', () => root.dispatch({ type: 'RESET_MarkedMeals' }), false],
  ['midnight', () => jest.setSystemTime(new Date(2026, 2, 2, 0, 30)), false],
  ['a week', () => jest.setSystemTime(new Date(2026, 2, 8, 0, 30)), false],
  ['the visitor who is there now', () => signIn(2), false],
])('an eaten meal after %s', (_, happen, isEaten) => {
  start();
  State.markMeal({ id: '55-2', name: 'Nuts' });
  expect([State.isMealEaten('55-2'), State.isMealEaten(55)]).toEqual([true, false]);
  happen();
  expect(State.isMealEaten('55-2')).toBe(isEaten);
});

test("a guest's meals go along to the new account, also on a phone that had another user before", () => {
  start('guest');
  root.state.appState.prevID = 7;
  State.markMeal({ id: 34 });
  signIn(5);
  expect(State.isMealEaten(34)).toBe(true);
});

test('marks of earlier versions count on their weekday, until a new day or another user comes', () => {
  const old = { id: 34, name: 'Oats', day: 2, week: 1 };
  for (const [happen, isEaten] of [
    [() => [signOut(), signIn(1)], true],
    [() => [signOut(), signIn(2)], false],
    [() => root.dispatch(resetCalendarAndNut()), false],
  ] as const) {
    start(undefined, [old, { ...old, id: 51, day: 1 }]);
    expect([State.isMealEaten(34), State.isMealEaten(51)]).toEqual([true, false]);
    happen();
    expect(State.isMealEaten(34)).toBe(isEaten);
  }
});

test('a new mark drops those of other days, but none of another user of today', () => {
  start();
  State.markMeal({ id: 34 });
  jest.setSystemTime(new Date(2026, 2, 2, 9));
  State.markMeal({ id: 51 });
  signIn(2);
  State.markMeal({ id: 53 });
  expect(root.state.appState.markedMeals).toMatchObject([
    { id: 51, user: 1, date: '2026-03-02', day: 3 },
    { id: 53, user: 2 },
  ]);
});
