import { MEAL_IDS } from '../../src/api/records';
import type { Words } from '../words';
import { type IngredientName, ingredientOf, PROTEIN } from './ingredients';
import { type Portion, portionOf } from './portions';
import { type Meal, RECIPES, type Recipe } from './recipes';
import { suits, type Wishes } from './wishes';

export interface Slot {
  id: number;
  meal: Meal;
  name: Words;
  /** The part of the day's energy that each dish of this meal gives. So a swap changes no other meal. */
  share: number;
}

const breakfast = (share: number): Slot => ({
  id: MEAL_IDS.breakfast,
  meal: 'breakfast',
  name: ['Breakfast', 'الفطار', 'الفطور'],
  share,
});
const snack = (share: number): Slot => ({
  id: MEAL_IDS.snack,
  meal: 'snack',
  name: ['Snack', 'سناك', 'وجبة خفيفة'],
  share,
});
const lunch = (share: number): Slot => ({
  id: MEAL_IDS.lunch,
  meal: 'lunch',
  name: ['Lunch', 'الغدا', 'الغداء'],
  share,
});
const dinner = (share: number): Slot => ({
  id: MEAL_IDS.dinner,
  meal: 'dinner',
  name: ['Dinner', 'العشا', 'العشاء'],
  share,
});

const ALL_MEALS = [breakfast(0.25), snack(0.1), lunch(0.35), snack(0.1), dinner(0.2)];
/** Iftar and suhoor in Ramadan, two meals at other times for whoever fasts all year round. */
const FASTING: readonly Slot[] = [
  { ...lunch(0.45), name: ['First meal', 'أول وجبة', 'الوجبة الأولى'] },
  snack(0.15),
  { ...dinner(0.4), name: ['Last meal', 'آخر وجبة', 'الوجبة الأخيرة'] },
];

/** By the answer about the number of meals a day. */
const SLOTS: Record<string, readonly Slot[]> = {
  3: [breakfast(0.3), lunch(0.4), dinner(0.3)],
  4: [breakfast(0.25), snack(0.1), lunch(0.4), dinner(0.25)],
  5: ALL_MEALS,
  syam: FASTING,
  ramadan: FASTING,
};

export const slotsOf = ({ count }: Wishes): readonly Slot[] => SLOTS[count] ?? ALL_MEALS;

export const recipesFor = (meal: Meal, wishes: Wishes): Recipe[] =>
  RECIPES.filter((recipe) => recipe.meal === meal && suits(wishes, recipe));

export interface Dish {
  recipe: Recipe;
  portion: Portion;
}

export interface PlannedMeal extends Dish {
  slot: Slot;
  alternatives: Dish[];
}

/** How many other dishes each meal offers. */
const ALTERNATIVES = 3;

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/** All of them, beginning with the one at this place. */
function inTurn(recipes: Recipe[], place: number): Recipe[] {
  const first = place % recipes.length;
  return [...recipes.slice(first), ...recipes.slice(0, first)];
}

/** Foods such as eggs or lentils, which nobody wants twice a day. */
const mainFoodsOf = ({ ingredients }: Recipe): IngredientName[] =>
  ingredients.map(([name]) => name).filter((name) => ingredientOf(name).category === PROTEIN);

/**
 * The meals of seven days. Weeks are counted from any fixed one, and begin with different dishes. `chosen` has the
 * recipes that the user wants in place of planned ones, by their ids.
 */
export function mealsOfWeek(
  week: number,
  wishes: Wishes,
  chosen: Record<number, number> = {},
): PlannedMeal[][] {
  /** The days on which each recipe has been planned so far. */
  const servings = new Map<Recipe, number[]>();
  return DAYS.map((day) => {
    const foods = new Set<IngredientName>();
    /** How long a dish has to wait: above all if it, or its main food, was on the table just now. */
    const repeats = (recipe: Recipe) => {
      const days = servings.get(recipe) ?? [];
      const recent = days.filter((other) => day - other < 2);
      const again = mainFoodsOf(recipe).filter((name) => foods.has(name));
      return days.length + 2 * (recent.length + again.length);
    };
    return slotsOf(wishes).map((slot, place) => {
      const recipes = recipesFor(slot.meal, wishes);
      const planned = inTurn(recipes, week + place).reduce((best, other) =>
        repeats(other) < repeats(best) ? other : best,
      );
      servings.set(planned, [...(servings.get(planned) ?? []), day]);
      for (const name of mainFoodsOf(planned)) foods.add(name);
      const recipe = recipes.find(({ id }) => id === chosen[planned.id]) ?? planned;
      const serve = (one: Recipe): Dish => ({
        recipe: one,
        portion: portionOf(one, slot.share * wishes.calories),
      });
      return {
        slot,
        ...serve(recipe),
        // After a swap the planned dish is offered first.
        alternatives: inTurn(recipes, recipes.indexOf(planned))
          .filter((other) => other !== recipe)
          .slice(0, ALTERNATIVES)
          .map(serve),
      };
    });
  });
}
