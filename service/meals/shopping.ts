import { type Language, say, type Words } from '../words';
import { type Ingredient, type IngredientName, ingredientOf } from './ingredients';
import { boughtWeight, type Portion } from './portions';
import { substitutesFor } from './substitutes';
import type { Wishes } from './wishes';

/** For a week. The recipes' steps season with them, in amounts that nobody weighs. */
const SEASONING: Portion = [
  ['lemons', 6],
  ['onions', 1],
  ['garlic', 1],
];
const SALT: Words = ['Salt', 'ملح'];

interface Item {
  name: IngredientName;
  ingredient: Ingredient;
  /** In the unit of recipes. */
  amount: number;
}

/** The ingredients of all meals and what seasons them, added up, by category. */
function collect(portions: Portion[]): Map<Words, Item[]> {
  const amounts = new Map<IngredientName, number>();
  for (const [name, amount] of [...portions, SEASONING].flat())
    amounts.set(name, (amounts.get(name) ?? 0) + amount);
  const categories = new Map<Words, Item[]>();
  for (const [name, amount] of amounts) {
    const ingredient = ingredientOf(name);
    const items = categories.get(ingredient.category) ?? [];
    categories.set(ingredient.category, [...items, { name, ingredient, amount }]);
  }
  return categories;
}

/** Nobody weighs single grams in a shop. */
const gramsToBuy = (ingredient: Ingredient, amount: number): number =>
  Math.ceil(boughtWeight(ingredient, amount) / 10) * 10;

/** The older form of the list, in grams. Alternatives, too, have the weight that the whole week needs: `total` is 1. */
export const createShoppingList = (portions: Portion[], wishes: Wishes, language: Language) => ({
  ...Object.fromEntries(
    [...collect(portions)].map(([category, items]) => [
      category[0].toLowerCase(),
      items.map(({ name, ingredient, amount }) => ({
        name: say(ingredient.name, language),
        cat: say(category, language),
        total: 1,
        totalWeight: gramsToBuy(ingredient, amount),
        replaces: {
          replaces: substitutesFor(name, amount, wishes).map((other) => ({
            name: say(other.ingredient.name, language),
            weight: String(gramsToBuy(other.ingredient, other.amount)),
          })),
        },
      })),
    ]),
  ),
  Others: [{ name: say(SALT, language), cat: 'Others', total: 1, totalWeight: 5 }],
});

/** As people buy it: by the piece or loaf, milk by the litre, everything else in grams. */
function toBuy(ingredient: Ingredient, amount: number): { amount: number; unit: string } {
  const { unit, name } = ingredient;
  if (unit === 'whole' || unit === 'slice') return { amount: Math.ceil(amount), unit: 'whole' };
  if (name === ingredientOf('milk').name)
    return { amount: Math.ceil(boughtWeight(ingredient, amount) / 500) / 2, unit: 'litre' };
  return { amount: gramsToBuy(ingredient, amount), unit: 'gm' };
}

/** The newer form of the list. Things without a category are under "undefined". */
export const createCart = (portions: Portion[], wishes: Wishes, language: Language) => ({
  ...Object.fromEntries(
    [...collect(portions)].map(([category, items]) => [
      say(category, language),
      items.map(({ name, ingredient, amount }) => {
        const named = (one: Ingredient, needed: number) => ({
          name: say(one.name, language),
          ...toBuy(one, needed),
        });
        return {
          ...named(ingredient, amount),
          replaces: substitutesFor(name, amount, wishes).map((other) =>
            named(other.ingredient, other.amount),
          ),
        };
      }),
    ]),
  ),
  undefined: [{ name: say(SALT, language), amount: '5', unit: 'gm' }],
});
