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

const stepOf = ({ step, unit }: Ingredient): number => step ?? STEPS[unit];

/** The closest amount that a kitchen can measure. */
export const measured = (ingredient: Ingredient, amount: number): number =>
  Math.max(Math.round(amount / stepOf(ingredient)), 1) * stepOf(ingredient);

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
  let plates: { portion: Portion; missing: number }[] = [{ portion: [], missing: energy }];
  for (const [name, [from, to]] of ingredients) {
    const ingredient = ingredientOf(name);
    const step = stepOf(ingredient);
    const steps = (from + growth * (to - from)) / step;
    // Without the margin 3.0000000001 steps would be rounded up to 4.
    const amounts = new Set([Math.floor(steps + 1e-9), Math.ceil(steps - 1e-9)].map((count) => count * step));
    const unitEnergy = energyOfUnit(ingredient);
    plates = plates.flatMap(({ portion, missing }) =>
      [...amounts].map((amount) => ({
        portion: [...portion, [name, amount] as const],
        missing: missing - amount * unitEnergy,
      })),
    );
  }
  return plates.reduce((best, plate) => (Math.abs(plate.missing) < Math.abs(best.missing) ? plate : best))
    .portion;
}
