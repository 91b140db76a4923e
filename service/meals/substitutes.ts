import type { IngredientAlternatives } from '../../src/api/records';
import { type Language, say } from '../words';
import { type Ingredient, type IngredientName, ingredientOf } from './ingredients';
import { energyOfUnit, measured } from './portions';
import { allows, type Wishes } from './wishes';

/** What a cook can take instead, in any dish that has this ingredient. */
const SUBSTITUTES: Partial<Record<IngredientName, readonly IngredientName[]>> = {
  eggs: ['cheese', 'beans'],
  chicken: ['fish', 'tuna'],
  fish: ['chicken', 'tuna'],
  tuna: ['chicken', 'fish'],
  beans: ['chickpeas', 'lentils', 'eggs'],
  lentils: ['chickpeas', 'beans'],
  chickpeas: ['beans', 'lentils'],
  cheese: ['eggs', 'beans'],
  yogurt: ['cheese'],
  milk: ['yogurt'],
  cucumber: ['tomato', 'carrots'],
  greens: ['cucumber', 'tomato'],
  rice: ['pasta', 'bread', 'potatoes'],
  pasta: ['rice', 'bread', 'potatoes'],
  bread: ['potatoes'],
  apple: ['banana', 'dates'],
  banana: ['apple', 'dates'],
  dates: ['banana', 'apple'],
};

interface Substitute {
  ingredient: Ingredient;
  amount: number;
}

/** Of each other ingredient as much as gives the same energy. */
export const substitutesFor = (name: IngredientName, amount: number, wishes: Wishes): Substitute[] =>
  (SUBSTITUTES[name] ?? [])
    .map(ingredientOf)
    .filter((ingredient) => allows(wishes, ingredient))
    .map((ingredient) => ({
      ingredient,
      amount: (amount * energyOfUnit(ingredientOf(name))) / energyOfUnit(ingredient),
    }));

/** Recipes say which foods they measure cooked: a cup of dry rice would be three times the meal. */
export const nameInRecipe = ({ name, cooked }: Ingredient, language: Language): string =>
  cooked ? `${say(name, language)} (${say(['cooked', 'بعد الطبخ'], language)})` : say(name, language);

/** How much of other ingredients replaces this one in a dish. Undefined if nothing does. */
export function createSubstitutes(
  name: IngredientName,
  amount: number,
  wishes: Wishes,
  language: Language,
): IngredientAlternatives | undefined {
  const substitutes = substitutesFor(name, amount, wishes);
  if (!substitutes.length) return undefined;
  return {
    // For the whole amount, so that all can be measured.
    unit: 'portion',
    weight: amount * ingredientOf(name).grams,
    replaces: substitutes.map(({ ingredient, amount: exact }) => {
      const quantity = measured(ingredient, exact);
      return {
        name: nameInRecipe(ingredient, language),
        unit: ingredient.unit,
        quantity,
        weight: quantity * ingredient.grams,
      };
    }),
  };
}
