import type { MealElement, MealItem, MealSection } from '../../../api/records';

/** A meal of the plan, or only its groups. */
export type Meal = Pick<MealSection, 'items'>;

/** The first item of each group. Groups without a recipe are left out. */
export const dishesOf = (meal: Meal): MealItem[] =>
  (meal.items ?? []).flatMap((group) => (group?.items?.[0]?.element ? [group.items[0]] : []));

/** The recipe that stands for the whole meal. */
export const recipeOf = (meal: Meal): MealElement | undefined => dishesOf(meal)[0]?.element;

const LONGEST = 70;
const SHORTENED = 60;

/** The description of a dish for its card, cut if it is too long. */
export function shortText({ desc, notes }: MealElement): string {
  const text = String(desc || notes || '');
  return (text.length < LONGEST ? text : `${text.slice(0, SHORTENED)}...`).trim();
}
