import { MEAL_IDS, type MealElement, type MealSection } from '../../../api/records';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { mealFeedback } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

export type Feeling = 'happy' | 'good' | 'sad';

/** As the table of the points engine numbers them. */
export const MEAL = 2;
const ALL_DAY_MEALS = 10;

function isDayFinished(): boolean {
  const planned = State.getTodayMealsMainInfo([MEAL_IDS.notes]).length;
  return planned > 0 && planned === State.getAllMeals().length;
}

/** Sends how the user liked a finished meal, and gives the points for it; the last one of the day earns a bonus. */
export function rateMeal(feeling: Feeling, element: MealSection['element'], recipe: MealElement): void {
  const { ActionHandler, FacebookManager } = services;
  const position = { day: State.getToday('Nutration'), week: State.getWeek() };
  let gamification = {};
  if (isDayFinished()) {
    const { id: sub_id = 0, program_id = 0 } = State.getDefaultSub();
    gamification = { type: 'Meal', ...position, sub_id, program_id };
    ActionHandler.handleAction({ id: ALL_DAY_MEALS, quantity: 1 });
    FacebookManager.event('finisheddailymeals');
  }
  ActionHandler.handleAction({ id: MEAL, quantity: 1 });
  void root.dispatch(mealFeedback(feeling, { ...element, gamification, recipe_id: recipe.id }));
  FacebookManager.event('Dailynutrievaluation', {
    enjoyment: feeling,
    meal: element?.name,
    recipe: recipe.name,
    recipe_id: recipe.id,
    ...position,
  });
  runtime.updateMealTask = true;
}
