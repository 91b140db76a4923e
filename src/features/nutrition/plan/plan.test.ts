/*
 * Checks the rules of the plan's days and figures: which meals a day shows, how dates are counted,
 * how the second snack is told apart and how amounts are rounded. The clock is fixed, since today
 * and the dates depend on it, and the store is filled with a small plan where one is needed.
 */
import type { NutritionDay } from '../../../api/records';
import { resetStore } from '../../../store/testing';
import { dateOf, isToday, numberSnacks, shownDay } from './days';
import { eatenFigures, energy, formatingRoundNumber } from './figures';

const meals = (day: number, ...ids: (number | string)[]): NutritionDay =>
  ({ day, week: 1, sections: ids.map((id) => ({ element: { id } })) }) as NutritionDay;
/**
 * Gives undefined for a day without an entry, as day 4 below.
 */
const ids = (entry: NutritionDay | null) => entry?.sections?.map(({ element }) => element.id);

// A Sunday: day 2 of the plan.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 1, 12) }));
afterEach(() => jest.useRealTimers());

test('a day shows the meals that it repeats, from the plan of its week', () => {
  const kept = meals(3, 99);
  resetStore({
    subsState: {
      currentSubInfo: { status: 1 },
      subs: [{ id: 7, program_id: 1, nutration: { schedule: [meals(1, 34), meals(2, 51), meals(3, 53)] } }],
    },
    appState: {
      shadowNutration: [null, 1, kept],
      nextWeekNutrition: { schedule: [meals(1, 36)] },
    },
  });
  // Day 1 has no copy and shows its own 34, day 2 repeats day 1, day 3 shows the stored entry with
  // 99 instead of its own 53, and day 4 is in neither list.
  expect([1, 2, 3, 4].map((day) => ids(shownDay(day)))).toEqual([[34], [34], [99], undefined]);
  // Next week's plan holds only day 1, so 36 shows that the repeated day is looked up there and
  // not in this week's plan.
  expect(ids(shownDay(2, true))).toEqual([36]);

  expect([isToday(2), isToday(2, true), isToday(1)]).toEqual([true, false, false]);
  // The week of Sunday 1 March starts on Saturday 28 February; day 7 is six days later.
  expect([1, 7].map((day) => dateOf(day).format('MM-DD'))).toEqual(['02-28', '03-06']);
  expect(dateOf(1, true).format('MM-DD')).toBe('03-07');
});

test('the second snack gets an id of its own, once', () => {
  // The ids mix numbers and texts on purpose: '55' has to count as the same snack as 55, and the
  // third one keeps its id.
  const day = meals(1, 34, 55, 51, '55', 55);
  numberSnacks(day);
  expect(ids(numberSnacks(day))).toEqual([34, 55, 51, '55-2', 55]);
  expect(numberSnacks(null)).toBeNull();
});

test('energy is rounded up for a meal eaten, amounts go by quarters', () => {
  const recipe = { info: [{ Energy: '412.3', Carbs: '35000', Fat: '9600' }] };
  // 412.3 goes up to 413, 9600 / 1000 = 9.6 rounds to 10, and the missing protein counts as 0.
  expect(eatenFigures(recipe)).toEqual({ calories: 413, carbs: 35, protein: 0, fat: 10 });
  expect(energy(recipe)).toBe(412);
  expect(eatenFigures({ info: [{ Energy: 'much' }] }).calories).toBe(0);
  // 0.1 is nearest to zero quarters and 0.33 to one. The text '20' isn't above 20, so it goes by
  // quarters too, while 20.1 goes up to 21.
  expect([0.1, 0.33, 1.5, 2, '20', 20.1, 'a pinch'].map(formatingRoundNumber)).toEqual([
    '0',
    '0.25',
    '1.50',
    '2',
    '20',
    '21',
    'a pinch',
  ]);
});
