import { METRIC_IDS } from '../../../api/metricIds';
import type { MealSection } from '../../../api/records';
import { services } from '../../../runtime/services';
import { MarkedMeals, updateGoalTrackingPrefs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { isFinishedToday } from '../plan/days';
import { eatenFigures } from '../plan/figures';
import { recipeOf } from './meal';

const { CALORIES_NUT, CARB, PROTIEN, NUT_FAT } = METRIC_IDS;

/**
 * Records a meal as eaten today, whichever way the user has said so. `counted` is the dish whose figures count.
 * False when nothing was recorded: it was finished before, or there is no connection.
 */
export function finishMeal(section: MealSection, counted = recipeOf(section)): boolean {
  const id = section.element?.id ?? 0;
  if (isFinishedToday(id) || !State.checkForNetwork()) return false;
  const meal = { id, name: recipeOf(section)?.name, day: State.getToday('Nutration'), week: State.getWeek() };
  // Those of earlier days go.
  root.dispatch(MarkedMeals('MarkedMeals', [...State.getAllMeals(), meal]));

  const { calories, carbs, protein, fat } = eatenFigures(counted);
  services.metrics
    .updateMetric([CALORIES_NUT, CARB, PROTIEN, NUT_FAT], [calories, carbs, protein, fat])
    // The meal stays finished on the phone, which also keeps the figures.
    .catch(() => undefined);
  void root.dispatch(updateGoalTrackingPrefs('started_nutration', true));
  return true;
}
