import { type Ingredient, type IngredientName, ingredientOf, type Nutrients, type Unit } from './ingredients';
import type { Recipe } from './recipes';

/** Amounts in the units of the ingredients. */
export type Portion = readonly (readonly [IngredientName, number])[];

/** The least difference between two amounts that a kitchen can measure. */
const STEPS: Record<Unit, number> = {
  gm: 10,
  cup: 0.25,
  tablespoon: 0.5,
  teaspoon: 0.5,
  slice: 0.25,
  whole: 0.5,
};

/** Grams from the shop for an amount in a recipe. */
export const boughtWeight = ({ grams, cooked = 1 }: Ingredient, amount: number): number =>
  (amount * grams) / cooked;

/** Kilocalories. */
const energyFrom = ({ protein, carbs, fat, fiber }: Nutrients): number =>
  4 * protein + 4 * carbs + 9 * fat + 2 * fiber;

/** Kilocalories of one unit. */
export const energyOfUnit = (ingredient: Ingredient): number =>
  (boughtWeight(ingredient, 1) / 100) * energyFrom(ingredient.nutrients);

const energyOf = (portion: Portion): number =>
  portion.reduce((sum, [name, amount]) => sum + amount * energyOfUnit(ingredientOf(name)), 0);

/** Kilocalories, and grams of the nutrients. */
export function nutritionOf(portion: Portion): Nutrients & { energy: number } {
  const sum = (nutrient: keyof Nutrients) =>
    portion.reduce((total, [name, amount]) => {
      const ingredient = ingredientOf(name);
      return total + (boughtWeight(ingredient, amount) / 100) * ingredient.nutrients[nutrient];
    }, 0);
  const nutrients = { protein: sum('protein'), carbs: sum('carbs'), fat: sum('fat'), fiber: sum('fiber') };
  return { ...nutrients, energy: energyFrom(nutrients) };
}

/**
 * The plate of this dish that comes closest to so many kilocalories. All ingredients grow together from the smallest to
 * the largest plate; then each is rounded up or down, whichever way the energy of the whole plate is best met.
 */
export function portionOf({ ingredients }: Recipe, energy: number): Portion {
  const least = energyOf(ingredients.map(([name, [from]]) => [name, from]));
  const most = energyOf(ingredients.map(([name, [, to]]) => [name, to]));
  const growth = Math.min(Math.max((energy - least) / (most - least), 0), 1);
  let plates: Portion[] = [[]];
  for (const [name, [from, to]] of ingredients) {
    const { step = STEPS[ingredientOf(name).unit] } = ingredientOf(name);
    const steps = (from + growth * (to - from)) / step;
    // Sums such as 0.1 + 0.2 must not make a whole step more.
    const amounts = new Set([Math.floor(steps + 1e-9), Math.ceil(steps - 1e-9)].map((count) => count * step));
    plates = plates.flatMap((plate) => [...amounts].map((amount) => [...plate, [name, amount] as const]));
  }
  const miss = (plate: Portion) => Math.abs(energyOf(plate) - energy);
  return plates.reduce((best, plate) => (miss(plate) < miss(best) ? plate : best));
}
