/*
 * Checks the weekly menus against rules of nutrition, over a wide range of diets, left-out foods,
 * numbers of meals and energy needs. WISHES and NEEDS supply the cases, mealsOfWeek plans them,
 * and faultsOf lists the broken rules as text, so that a failure names the rule, the wishes and
 * the dishes. Portions are cached, as the same recipe and energy come up again and again. The last
 * test checks the table of ingredients itself.
 */
import { ingredientOf, PROTEIN } from './ingredients';
import { type Dish, mealsOfWeek, type PlannedMeal, recipesFor } from './menu';
import { nutritionOf, type Portion } from './portions';
import { diverseQuestions } from './questions/diverse';
import type { Wishes } from './wishes';

/** Many users get the same plates, which are worked out only once here. */
jest.mock('./portions', () => {
  // Jest moves the mock above the imports, so the real module has to be fetched in here.
  const portions = jest.requireActual<typeof import('./portions')>('./portions');
  const known = new Map<string, Portion>();
  const portionOf: typeof portions.portionOf = (recipe, energy) => {
    // The recipe and the energy are all that portionOf receives, so together they identify a
    // plate.
    const key = `${recipe.id} ${energy}`;
    const portion = known.get(key) ?? portions.portionOf(recipe, energy);
    known.set(key, portion);
    return portion;
  };
  return { ...portions, portionOf };
});

const valuesOf = (field: string) =>
  diverseQuestions
    .find(({ target_prop }) => target_prop === field)!
    .choices.map(({ value }) => String(value));

/** One for each choice of dishes to which the answers about diet and foods can lead. */
const WISHES: readonly Wishes[] = (() => {
  const found = new Map<string, Wishes>();
  const foods = valuesOf('meals_filter_pref');
  for (const style of valuesOf('meals_style_pref'))
    for (let chosen = 0; chosen < 2 ** foods.length; chosen++) {
      // Each bit of `chosen` stands for one food: 5 is 101 in binary and leaves out the first and
      // the third. Counting up to 2 to the power of their number covers every combination.
      const wishes = { style, without: foods.filter((_, i) => chosen & (1 << i)), count: '', calories: 0 };
      const dishes = (['breakfast', 'snack', 'lunch', 'dinner'] as const).map((meal) =>
        recipesFor(meal, wishes).map(({ id }) => id),
      );
      // Combinations that lead to the same recipes for all meals share a key, and one of them is
      // enough.
      found.set(dishes.join('|'), wishes);
    }
  return [...found.values()];
})();

/**
 * From 1200 to 3400 kcal in steps of 100.
 */
const NEEDS = Array.from({ length: 23 }, (_, i) => 1200 + 100 * i);
/** With two meals and a snack a day no plate holds more. */
const FASTING_MOST = 2200;

/**
 * Keyed by the portion object, which works because the cache above hands out the same object for
 * equal plates.
 */
const energies = new WeakMap<Portion, number>();
function energyOf({ portion }: Dish): number {
  const energy = energies.get(portion) ?? nutritionOf(portion).energy;
  energies.set(portion, energy);
  return energy;
}
/**
 * Grams have to be multiples of 10 and other units of a quarter. Binary numbers hold quarters
 * exactly, so the remainder is a true 0.
 */
const isMeasurable = (portion: Portion) =>
  portion.every(
    ([name, amount]) => amount > 0 && amount % (ingredientOf(name).unit === 'gm' ? 10 : 0.25) === 0,
  );

/** The rules that a day breaks. */
function faultsOf(meals: PlannedMeal[], wishes: Wishes): string[] {
  const total = nutritionOf(meals.flatMap(({ portion }) => portion));
  const offers = meals.map((meal) => [meal, ...meal.alternatives]);
  // Adds up the day as if each meal were swapped for its lightest or its heaviest dish. If both
  // sums fit, so does any mixture of swaps. Meals of 400 or 420 and of 600 or 590 kcal give 990
  // and 1020.
  const afterSwaps = (pick: (...energies: number[]) => number) =>
    offers.reduce((sum, dishes) => sum + pick(...dishes.map(energyOf)), 0);
  // A gram of protein has 4 kcal and a gram of fat 9. At 2000 kcal, 15 % from protein are 75 g.
  const protein = (4 * total.protein) / total.energy;
  const fat = (9 * total.fat) / total.energy;
  // Judged by the plates, not by the wishes: a day without anything from animals gets the lower
  // limit for protein, whoever it is for.
  const isVegan = !meals.some(({ portion }) => portion.some(([name]) => ingredientOf(name).origin));
  const within5 = (energy: number) => Math.abs(energy / wishes.calories - 1) <= 0.05;
  const rules = {
    energy: within5(total.energy),
    'energy after swaps': within5(afterSwaps(Math.min)) && within5(afterSwaps(Math.max)),
    protein: protein >= (isVegan ? 0.12 : 0.15) && protein <= 0.35,
    fat: fat >= 0.18 && fat <= 0.4,
    amounts: offers.flat().every(({ portion }) => isMeasurable(portion)),
    choice: offers.every((dishes) => dishes.length > 1),
  };
  return Object.entries(rules)
    .filter(([, isKept]) => !isKept)
    .map(([rule]) => `${rule}: ${JSON.stringify(wishes)}, ${meals.map(({ recipe }) => recipe.name[0])}`);
}

it.each(valuesOf('meals_count_pref'))('days of %s meals keep the rules, whatever a user eats', (count) => {
  const needs = NEEDS.filter((calories) => count !== 'ramadan' || calories <= FASTING_MOST);
  const faults = WISHES.flatMap((wishes) =>
    needs.flatMap((calories, week) => {
      const answers = { ...wishes, count, calories };
      return mealsOfWeek(week, answers).flatMap((meals) => faultsOf(meals, answers));
    }),
  );
  expect(faults).toEqual([]);
});

it.each(valuesOf('meals_count_pref'))('whoever eats everything gets %s different meals each day', (count) => {
  for (let week = 0; week < 30; week++) {
    const days = mealsOfWeek(week, { style: 'all', without: [], count, calories: 2000 });
    const dishes = days.map((meals) => meals.map(({ recipe }) => recipe.name[0]));
    for (const [i, today] of dishes.entries()) {
      // The last day has no day after it to compare with, hence the optional access.
      expect(today.filter((dish) => dishes[i + 1]?.includes(dish))).toEqual([]);
      const proteins = days[i]
        .filter(({ slot }) => slot.meal !== 'snack')
        .flatMap(({ portion }) => portion.map(([name]) => name))
        .filter((name) => ingredientOf(name).category === PROTEIN);
      // The set drops repeats, so the lists are equal only if no source of protein occurs twice in
      // the main meals of a day.
      expect(proteins).toEqual([...new Set(proteins)]);
    }
  }
});

it('whoever fasts and needs more than two plates hold gets the largest ones', () => {
  const day = (calories: number) =>
    mealsOfWeek(0, { style: 'all', without: [], count: 'ramadan', calories })[0];
  // 3400 and 4000 kcal are both beyond what the plates hold, so both days must come out the same,
  // and no plate may be smaller than at 2200.
  const most = day(3400).map(energyOf);
  for (const [i, meal] of day(FASTING_MOST).entries()) expect(most[i]).toBeGreaterThanOrEqual(energyOf(meal));
  expect(most).toEqual(day(4000).map(energyOf));
});

// As tables of nutrients have them, in kilocalories.
it.each([
  ['rice', 1, 205],
  ['pasta', 100, 150],
  ['lentils', 1, 230],
  ['chickpeas', 1, 265],
  ['chicken', 100, 160],
  ['fish', 100, 120],
  ['eggs', 1, 72],
  ['bread', 1, 240],
  ['milk', 1, 149],
  ['banana', 1, 105],
  ['dates', 1, 25],
  ['oil', 1, 40],
  ['tahini', 1, 89],
] as const)('a portion of %s has its usual energy', (name, amount, usual) => {
  const { energy } = nutritionOf([[name, amount]]);
  // Within a tenth: a cup of rice may have from 184.5 to 225.5 kcal. A wrong `grams` or `cooked`
  // in the table would show here.
  expect(Math.abs(energy / usual - 1)).toBeLessThan(0.1);
});
