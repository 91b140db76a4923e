/*
 * Tests how today's meal is chosen and what the two meal cards do with it. The tables call
 * `nextMeal` and `getCurrentTimeMeal` directly, the first through `nextOf`, which fills the store.
 * The later tests draw `Meal` for members and `LockedMeal` for others, press the button and check
 * the route and the events. The faked Sunday afternoon decides both the day of the plan and the
 * meal of the hour.
 */
import { screen } from '@testing-library/react-native';
import type { NutritionDay } from '../../../api/records';
import { date } from '../../../platform/dates';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { events, press, wait } from '../../../widgets/screen/testing';
import { LockedMeal } from './LockedMeal';
import { Meal } from './Meal';
import { getCurrentTimeMeal, nextMeal } from './mealOfDay';
import { openCard } from './testing';

// A Sunday: day 2 of the plan.
beforeEach(() => fakeTime(new Date(2026, 2, 1, 13)));
afterEach(() => jest.useRealTimers());

/**
 * A section with this id counts as notes and not as a meal.
 */
const NOTES = 4652;
const dayOfMeals = (number: number, ids: number[]): NutritionDay =>
  ({
    day: number,
    week: 1,
    sections: ids.map((id) => ({ element: { id }, items: [{ items: [{ element: { name: 'Oats' } }] }] })),
  }) as NutritionDay;

/** The id of the next meal, and whether all are eaten. */
function nextOf(ids: number[], eaten: (number | string)[], repeated: number | NutritionDay = 0) {
  // Day 1 of the plan has the meals 81 and 82, and day 2, which is today, has `ids`. `repeated` is
  // 0 for none, the number of a plan day, or a whole day. The store has to be filled before
  // `nextMeal` reads it.
  resetStore({
    subsState: {
      currentSubInfo: { status: 1 },
      subs: [
        { id: 7, program_id: 1, nutration: { schedule: [dayOfMeals(1, [81, 82]), dayOfMeals(2, ids)] } },
      ],
    },
    appState: {
      shadowNutration: [0, repeated],
      markedMeals: eaten.map((id) => ({ id, name: 'Oats', day: 2, week: 1 })),
    },
  });
  const next = nextMeal();
  return next && [next.meal.element.id, next.isDone];
}

// When 55 occurs twice, the second one gets the id '55-2', so eating the first doesn't tick off
// both. With notes at the end, the last meal stays as done; without them nothing is left to show.
test.each<[string, number[], (number | string)[], unknown]>([
  ['the first one', [34, 51, 53], [], [34, false]],
  ['the first one that was not eaten', [34, 51, 53], [34, 53], [51, false]],
  ['the second snack as a meal of its own', [34, 55, 51, 55, 53], [34, 55, 51], ['55-2', false]],
  ['none after the last one', [34, 51], [34, 51], undefined],
  ['the last one, done, before the notes', [34, 55, 51, 36, 53, NOTES], [34, 55, 51, 36, 53], [53, true]],
])('next comes %s', (_name, ids, eaten, next) => {
  expect(nextOf(ids, eaten)).toEqual(next);
});

// Repeating day 1 brings 81, or 82 once 81 is eaten. A day passed as an object brings its own meal
// 90, but one without sections leaves today's plan in place.
test('a repeated day brings its own meals; one that the plan lacks changes nothing', () => {
  expect(nextOf([34, 51], [34], 1)).toEqual([81, false]);
  expect(nextOf([34, 51], [81], 1)).toEqual([82, false]);
  expect(nextOf([34, 51], [], dayOfMeals(2, [90]))).toEqual([90, false]);
  expect(nextOf([34, 51], [], { day: 2, week: 1 } as NutritionDay)).toEqual([34, false]);
});

// Seconds are ignored and a meal lasts through its closing minute: 14:00:59 is minute 840, not
// past the end at 840, while 14:01 is 841 and moves on. Six meals have no table of ends, so the
// index stays 0.
test.each([
  [3, ['00:00:00', '14:00:59', '14:01:00', '19:00:59', '19:01:00'], [0, 0, 1, 1, 2]],
  [4, ['12:00:59', '12:01:00', '15:01:00', '20:01:00'], [0, 1, 2, 3]],
  [5, ['12:01:00', '15:01:00', '19:01:00', '21:00:59', '21:01:00'], [1, 2, 3, 3, 4]],
  [6, ['23:59:59'], [0]],
])('of %d meals the time of day chooses one', (meals, times, places) => {
  expect(times.map((time) => getCurrentTimeMeal(meals, date(`2026-03-01T${time}`)))).toEqual(places);
});

test("a member's card opens the next meal", async () => {
  const { shown } = await openCard(Meal);
  // Picks another day first, to prove that the press sets the active day back to 2.
  State.setActiveDay(5);
  expect(screen.getByText('الفطار')).toBeOnTheScreen();
  // Empties the shared array in place, so that events from opening the card don't count.
  events.length = 0;
  await press('View meal', 100);
  // The day is already set while the old screen is still open; the route changes only after the
  // second wait.
  expect([shown()[0], State.getActiveDay()]).toEqual(['Tested', 2]);
  await wait(100);
  expect(shown()).toEqual(['MealDetails', { id: 34, title: 'الفطار', meals: nextMeal()?.meal }]);
  expect(events).toEqual([
    ['Clickonchecklist', { type: 'Meal' }],
    ['viewmeal', { type: 'checklist' }],
  ]);
});

test.each([Meal, LockedMeal])(
  'without answers about eating, a card leads to the plan to be made',
  async (Card) => {
    const { shown } = await openCard(Card, { user: { info: { finish_wizard: false } } });
    expect(screen.getByText('A meal plan made for you')).toBeOnTheScreen();
    await press('Set it up');
    expect(shown()[0]).toBe('Nutrations');
  },
);

// At 13:00 the noon limit of plans with four or five meals has passed, so their second meal is
// due. The card shows a snack although none was marked as eaten.
test('others see the meal of the hour, locked', async () => {
  const { shown } = await openCard(LockedMeal, { sample: 'free' });
  expect(screen.getByText('سناك')).toBeOnTheScreen();
  events.length = 0;
  await press('View meal');
  expect(shown()[0]).toBe('Nutrations');
  expect(events[1]).toEqual(['viewmeal', { type: 'checklistsample' }]);
});
