/*
 * Prepares what a card in the list of meals needs: its state and the handlers for opening the meal
 * and changing its dish. The handlers report their events and then hand over to the host, which
 * owns the navigation and the popup with the alternatives.
 */
import type { MealGroup, MealSection } from '../../../api/records';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { isToday } from '../plan/days';
import { finishMeal } from './finishMeal';
import { dishesOf, recipeOf } from './meal';
import type { MealHost } from './mealHost';
import { useIsLeaving } from './swapMeal';

export function useMealCard(section: MealSection, host: MealHost) {
  const { element } = section;
  const { event } = services.FacebookManager;
  // The empty object stands for a section without a recipe: its `id` is undefined, so
  // `useIsLeaving` can still be called on each render and gives false.
  const recipe = recipeOf(section) ?? {};

  /** Called from the recipe's page. */
  const onCheckForMealDetails = () => {
    if (finishMeal(section, dishesOf(section).at(-1)?.element)) event('finishmeal', { type: 'overview' });
  };

  const open = (group: MealGroup) => {
    event('viewmeal', { type: 'mealtab' });
    host.navigation.navigate('MealDetails', {
      id: element.id,
      title: element.name,
      isNextWeek: host.isNextWeek,
      meals: { items: [group] },
      onClickCheck: onCheckForMealDetails,
    });
  };

  // Only the first dish's replacements count; if it has none, `change` is returned as undefined.
  const alternatives = dishesOf(section)[0]?.replaces ?? [];
  const change = () => {
    if (!State.checkForNetwork()) return;
    event('initiatemealchange');
    host.changeMealBtn(alternatives, recipe, element.name);
  };

  return {
    isFinished: isToday(State.getActiveDay('Nutration'), host.isNextWeek) && State.isMealEaten(element.id),
    /** The dish is being replaced. */
    isLeaving: useIsLeaving(recipe),
    open,
    change: alternatives.length > 0 ? change : undefined,
  };
}
