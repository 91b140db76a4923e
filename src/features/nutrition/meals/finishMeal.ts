import { ACTION_IDS } from '../../../api/actionIds';
import { METRIC_IDS } from '../../../api/metricIds';
import type { MealSection } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { services } from '../../../runtime/services';
import { updateGoalTrackingPrefs } from '../../../store/actions';
import { recordTogether } from '../../../store/recordTogether';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { eatenFigures } from '../plan/figures';
import { recipeOf } from './meal';
import { mealsOfToday } from './mealsOfToday';

const { CALORIES_NUT, CARB, PROTIEN, NUT_FAT } = METRIC_IDS;
const { MEAL, ALL_DAY_MEALS } = ACTION_IDS;

/** Whether this is the last meal of today. True only once a day, even if repeated meals are added afterwards. */
function endsDay(slot: MealSection['element']['id']): boolean {
  const meals = mealsOfToday();
  return (
    meals.length > 0 &&
    !State.getAllMeals().some(({ isLast }) => isLast) &&
    meals.every(({ element }) => sameId(element.id, slot) || State.isMealEaten(element.id))
  );
}

/**
 * Records a meal as eaten today, with its points; the nutrition tab asks later how it was. The calories and nutrients
 * are those of the dish `counted`. Returns false if nothing was recorded: the meal was finished before, or there is no
 * connection.
 */
export function finishMeal(section: MealSection, counted = recipeOf(section)): boolean {
  const { ActionHandler, FacebookManager, metrics } = services;
  const { id = 0, name: meal } = section.element ?? {};
  if (State.isMealEaten(id) || !State.checkForNetwork()) return false;
  const recipe = recipeOf(section);
  const isLast = endsDay(id);
  // Read first: the points depend on the user's level, which this meal may raise.
  const question = { meal, recipe_id: recipe?.id, points: ActionHandler.getActionPoints(MEAL) };
  recordTogether(() => {
    State.markMeal({ id, name: recipe?.name, isLast, question });
    const { calories, carbs, protein, fat } = eatenFigures(counted);
    void metrics.updateMetric([CALORIES_NUT, CARB, PROTIEN, NUT_FAT], [calories, carbs, protein, fat]);
    if (isLast) {
      ActionHandler.handleAction({ id: ALL_DAY_MEALS, quantity: 1 });
      FacebookManager.event('finisheddailymeals');
    }
    ActionHandler.handleAction({ id: MEAL, quantity: 1 });
    void root.dispatch(updateGoalTrackingPrefs('started_nutration', true));
  });
  return true;
}
