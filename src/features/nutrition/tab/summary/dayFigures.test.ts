/*
 * Checks the sums of nutrients and the pairs of eaten and planned calories on small made-up days.
 * The clock is fixed, because today, past and coming days take different paths in `caloriesOf`.
 */
import type { NutritionDay } from '../../../../api/records';
import { resetStore } from '../../../../store/testing';
import { caloriesOf, macrosOf } from './dayFigures';

/**
 * The second dish has a huge amount of fat, so a sum that counted more than the first dish would
 * fail at once.
 */
const meal = (info: unknown, ...before: object[]) => ({
  element: { id: 34 },
  items: [...before, { items: [{ element: { info } }, { element: { info: [{ Fat: 9e6 }] } }] }],
});
const dayOf = (day: number, ...sections: object[]) => ({ day, week: 1, sections }) as NutritionDay;

// A Tuesday: day 4 of the plan.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 3, 12) }));
afterEach(() => jest.useRealTimers());

// In the first row 1000 + 499 gives 1 gram, 700 + 800 gives 2 and 2000 + 1 gives 2. The texts
// would be joined instead of added without the conversion to numbers.
test.each<[string, unknown[], unknown]>([
  [
    'adds up numbers and texts',
    [[{ Protein: '1000', Fat: 700, Carbs: 2000 }], [{ Protein: 499, Fat: '800', Carbs: 1 }]],
    { Protein: 1, Fat: 2, Carbs: 2 },
  ],
  [
    'passes over what holds no figures',
    [[{ Protein: 1500, Fat: 1000, Carbs: 1000 }], 'none', [7], []],
    { Protein: 2, Fat: 1, Carbs: 1 },
  ],
  ['says nothing when a nutrient is missing', [[{ Protein: 1000, Fat: 1000 }]], null],
  ['says nothing when one can not be read', [[{ Protein: 1000, Fat: 1000, Carbs: 'much' }]], null],
])('%s', (_, infos, expected) => {
  // The two groups without dishes come first, so the recipe has to be found behind them.
  const sections = infos.map((info) => meal(info, { items: [] }, {}));
  expect(macrosOf(dayOf(1, ...sections, { element: { id: 51 } }))).toEqual(expected);
});

test('the calories of a day stand against those of its own plan, also for non-members', () => {
  // The fraction shows the rounding: 400.2 is expected as 401.
  const energy = (Energy: number) => meal([{ Energy }]);
  const state = (countedOn: string) => ({
    subsState: {
      subs: [
        {
          id: 7,
          program_id: 1,
          nutration: { schedule: [3, 4, 5].map((day) => dayOf(day, energy(day * 100 + 0.2))) },
        },
      ],
    },
    appState: {
      shadowNutration: [null, null, null, 3],
      nextWeekNutrition: { schedule: [dayOf(4, energy(900))] },
    },
    metricsState: {
      countedOn,
      caloriesIntake: { value: 350, unit: '' },
      metricsLastPeriodInDays: { 'calories_nut-weekly': { 'Mar 2': 280 } },
    },
  });
  // The 350 were counted yesterday, so today starts at 0. The target is 401, not the 301 of the
  // repeated day 3.
  resetStore(state('2026-03-02'));
  expect(caloriesOf(4, false)).toEqual([0, 401]);
  // Calories that were recorded today.
  resetStore(state('2026-03-03'));
  expect(caloriesOf(4, false)).toEqual([350, 401]);
  // A past day reads the series, here the entry of Mar 2.
  expect(caloriesOf(3, false)).toEqual([280, 301]);
  expect(caloriesOf(5, false)).toEqual([0, 501]);
  // Next week has its own plan, and nothing is eaten yet.
  expect(caloriesOf(4, true)).toEqual([0, 900]);
});
