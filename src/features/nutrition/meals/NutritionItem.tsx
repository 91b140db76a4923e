/*
 * Joins one section of the plan to its card: `useMealCard` supplies state and handlers,
 * `MealContent` draws them, and the id tells notes from meals.
 */
import type { MealSection } from '../../../api/records';
import { MEAL_IDS } from '../../../api/records';
import { MealContent } from './MealContent';
import type { MealHost } from './mealHost';
import { useMealCard } from './useMealCard';

/** The card of a meal. */
export function NutritionItem({ section, ...host }: { section: MealSection } & MealHost) {
  const card = useMealCard(section, host);
  return <MealContent {...card} section={section} isNote={section.element.id == MEAL_IDS.notes} />;
}
