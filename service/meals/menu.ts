import { MEAL_IDS } from '../../src/api/records';
import type { Words } from '../words';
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
const FASTING = [lunch(0.45), snack(0.15), dinner(0.4)];

/** By the answer about the number of meals a day. */
const SLOTS: Record<string, readonly Slot[]> = {
  3: [breakfast(0.3), lunch(0.4), dinner(0.3)],
  4: [breakfast(0.25), snack(0.1), lunch(0.4), dinner(0.25)],
  5: ALL_MEALS,
  // In Ramadan, or all year round.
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

/**
 * The meals of a day, which is counted from any fixed one. `chosen` has the recipes that the user wants in place of
 * planned ones, by their ids.
 */
export const mealsOf = (day: number, wishes: Wishes, chosen: Record<number, number> = {}): PlannedMeal[] =>
  slotsOf(wishes).map((slot, place) => {
    const recipes = recipesFor(slot.meal, wishes);
    // Each time round these two move on by a dish, so that no two days of a week are alike.
    const rounds = slot.meal === 'lunch' || slot.meal === 'snack' ? Math.floor(day / recipes.length) : 0;
    const turn = (day + place + rounds) % recipes.length;
    // The planned dish comes first: after a swap it is offered again.
    const inTurn = [...recipes.slice(turn), ...recipes.slice(0, turn)];
    const [planned] = inTurn;
    const recipe = recipes.find(({ id }) => id === chosen[planned.id]) ?? planned;
    const serve = (one: Recipe): Dish => ({
      recipe: one,
      portion: portionOf(one, slot.share * wishes.calories),
    });
    return {
      slot,
      ...serve(recipe),
      alternatives: inTurn
        .filter((other) => other !== recipe)
        .slice(0, ALTERNATIVES)
        .map(serve),
    };
  });
