import type { MealSection, NutritionQuestion, UserInfo } from '../../api/records';
import { resetStore } from '../testing';
import { State } from './index';

// A Sunday: day 2 of the plan.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 1, 12) }));
afterEach(() => jest.useRealTimers());

const meal = (id: number, info: Record<string, number | string>): MealSection => ({
  element: { id },
  items: [
    { items: [{ element: { name: `meal ${id}`, info: [info] } }, { element: { info: [{ Fat: 99000 }] } }] },
  ],
});

const sections = [
  meal(34, { Fat: 12400, Energy: 350.2, Protein: '25000' }),
  meal(51, { Fat: '8600', Energy: '420' }),
  meal(53, { Fat: 500, Energy: 99.5 }),
  { element: { id: 4652 }, items: [] },
];

const givenPlan = () =>
  resetStore({
    subsState: { subs: [{ id: 7, program_id: 1, nutration: { schedule: [{ day: 2, week: 1, sections }] } }] },
  });

test("a day's totals count each meal's first recipe, also with number texts", () => {
  givenPlan();
  const totals = { fat: 22, carbs: 0, fiber: 0, energy: 871, protein: 25 };
  expect(State.getTodayNutrationsNeeds(undefined, undefined, false, true)).toEqual(totals);
  expect(State.getTodayNutrationsNeeds().energy).toBe(0);
  State.getSubsState().currentSubInfo = { status: 1 };
  expect(State.getTodayNutrationsNeeds()).toEqual(totals);
});

test("lists today's recipes and meals", () => {
  givenPlan();
  expect(State.getTodayMeals()).toHaveLength(6);
  expect(State.getTodayMealsMainInfo([51, 4652])).toEqual([{ id: 34 }, { id: 53 }]);
});

test.each<[UserInfo, number]>([
  [{ calories: { calories_schema: { loss: 1600 } }, weight_target: 'loss', calories_target: 1800 }, 1600],
  [{ calories: { calories_schema: { loss: 1600 } }, weight_target: 'gain', calories_target: 1800 }, 1800],
  [{}, 0],
])('%j aims at %i kilocalories', (info, target) => {
  resetStore({ appState: { user: { info } } });
  expect(State.getUserTargetCalories()).toBe(target);
});

test('questions belong to a kind of system or to none', () => {
  const nutr_questions = [
    { q_id: 1, target_prop: 'a', system_type: 'fixed', hide_in_nutr: true },
    { q_id: 2, target_prop: 'b' },
  ] as NutritionQuestion[];
  resetStore({ appState: { nutr_questions, user: { info: { water_goal: 0 } } } });
  expect(State.getNutrQuestions().map(({ q_id }) => q_id)).toEqual([2]);
  expect(State.getNutrQuestions('fixed').map(({ q_id }) => q_id)).toEqual([1]);
  expect(State.ApplyingFixedNutFlow()).toBe(false);
  expect(State.getRequiredWaterCups()).toBe(14);
  resetStore({ appState: { nutr_questions: '<html>' as never } });
  expect([State.getNutrQuestions(), State.ApplyingFixedNutFlow()]).toEqual([[], false]);
});
