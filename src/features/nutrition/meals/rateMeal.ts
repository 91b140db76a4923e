import { MEAL_IDS, type MealElement, type MealSection } from '../../../api/records';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { mealFeedback } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { Feeling } from '../../../widgets/popups/FacesPopup';
import { planDay } from '../plan/days';
import { recipeOf } from './meal';

/** As the table of the points engine numbers them. */
export const MEAL = 2;
const ALL_DAY_MEALS = 10;

/** The notes are no meal, and what has no dish has no card to finish it by. */
function isDayFinished(): boolean {
  const sections = planDay(State.getToday('Nutration'))?.sections ?? [];
  const planned = sections.filter((meal) => meal.element.id != MEAL_IDS.notes && recipeOf(meal));
  const finished = State.getAllMeals().filter(({ id }) => id != MEAL_IDS.notes);
  return planned.length > 0 && planned.length === finished.length;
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
