import type { IngredientAlternatives } from '../../src/api/records';
import { type Language, say } from '../words';
import { type Ingredient, type IngredientName, ingredientOf } from './ingredients';
import { energyOfUnit } from './portions';
import { allows, type Wishes } from './wishes';

/** What a cook can take instead, in the dishes that have this ingredient. */
const SUBSTITUTES: Partial<Record<IngredientName, readonly IngredientName[]>> = {
  eggs: ['cheese', 'beans', 'chickpeas'],
  chicken: ['fish', 'tuna', 'chickpeas'],
  fish: ['chicken', 'tuna', 'chickpeas'],
  tuna: ['chicken', 'fish', 'chickpeas'],
  beans: ['chickpeas', 'lentils'],
  lentils: ['chickpeas', 'beans'],
  chickpeas: ['beans', 'lentils'],
  cheese: ['yogurt', 'eggs'],
  yogurt: ['milk', 'cheese'],
  milk: ['yogurt'],
  tomato: ['cucumber', 'carrots', 'greens'],
  cucumber: ['tomato', 'carrots', 'greens'],
  greens: ['cucumber', 'tomato'],
  carrots: ['cucumber', 'tomato'],
  rice: ['pasta', 'bread', 'potatoes'],
  pasta: ['rice', 'bread', 'potatoes'],
  bread: ['potatoes', 'rice'],
  apple: ['banana', 'dates'],
  banana: ['apple', 'dates'],
  dates: ['banana', 'apple'],
};

interface Substitute {
  ingredient: Ingredient;
  /** So many units of it have the energy of one unit of the other ingredient. */
  amount: number;
}

export const substitutesFor = (name: IngredientName, wishes: Wishes): Substitute[] =>
  (SUBSTITUTES[name] ?? [])
    .map(ingredientOf)
    .filter((ingredient) => allows(wishes, ingredient))
    .map((ingredient) => ({
      ingredient,
      amount: energyOfUnit(ingredientOf(name)) / energyOfUnit(ingredient),
    }));

/** Recipes say which foods they measure cooked: a cup of dry rice would be three times the meal. */
export const nameInRecipe = ({ name, cooked }: Ingredient, language: Language): string =>
  cooked ? `${say(name, language)} (${say(['cooked', 'بعد الطبخ'], language)})` : say(name, language);

/** How much of other ingredients replaces one unit of this one. Undefined if nothing does. */
export function createSubstitutes(
  name: IngredientName,
  wishes: Wishes,
  language: Language,
): IngredientAlternatives | undefined {
  const substitutes = substitutesFor(name, wishes);
  if (!substitutes.length) return undefined;
  const { unit, grams } = ingredientOf(name);
  return {
    unit,
    weight: grams,
    replaces: substitutes.map(({ ingredient, amount }) => ({
      name: nameInRecipe(ingredient, language),
      unit: ingredient.unit,
      quantity: amount,
      weight: amount * ingredient.grams,
    })),
  };
}
