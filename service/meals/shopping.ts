import type { IngredientAlternatives } from '../../src/api/records';
import { type Language, say, type Words } from '../words';
import { INGREDIENTS, type Ingredient, type IngredientName } from './ingredients';
import type { Recipe } from './recipes';
import { allows, type Wishes } from './wishes';

const SALT: Words = ['Salt', 'ملح'];

/** The ingredients of all recipes, added up, by category. */
function collect(recipes: Recipe[]): Map<string, { ingredient: Ingredient; amount: number }[]> {
  const amounts = new Map<IngredientName, number>();
  for (const recipe of recipes)
    for (const [name, amount] of Object.entries(recipe.ingredients) as [IngredientName, number][])
      amounts.set(name, (amounts.get(name) ?? 0) + amount);
  const categories = new Map<string, { ingredient: Ingredient; amount: number }[]>();
  for (const [name, amount] of amounts) {
    const ingredient: Ingredient = INGREDIENTS[name];
    const [category] = ingredient.category;
    categories.set(category, [...(categories.get(category) ?? []), { ingredient, amount }]);
  }
  return categories;
}

const othersLike = ({ category, name }: Ingredient, wishes: Wishes): Ingredient[] =>
  Object.values(INGREDIENTS)
    .filter((one) => one.category === category && one.name !== name && allows(wishes, one))
    .slice(0, 3);

/** How much of other ingredients replaces one unit of this one. */
export const createAlternatives = (
  ingredient: Ingredient,
  wishes: Wishes,
  language: Language,
): IngredientAlternatives => ({
  unit: ingredient.unit,
  weight: ingredient.grams,
  replaces: othersLike(ingredient, wishes).map(({ name, unit, grams }) => ({
    name: say(name, language),
    unit,
    quantity: ingredient.grams / grams,
    weight: ingredient.grams,
  })),
});

/** The older form of the list. An alternative without an amount has "NaN" as its weight. */
export const createShoppingList = (recipes: Recipe[], wishes: Wishes, language: Language) => ({
  ...Object.fromEntries(
    [...collect(recipes)].map(([category, items]) => [
      category.toLowerCase(),
      items.map(({ ingredient, amount }) => ({
        name: say(ingredient.name, language),
        cat: say(ingredient.category, language),
        total: amount,
        totalWeight: Math.round(amount * ingredient.grams),
        replaces: {
          replaces: othersLike(ingredient, wishes).map(({ name }, i) => ({
            name: say(name, language),
            weight: i === 2 ? 'NaN' : String(ingredient.grams),
          })),
        },
      })),
    ]),
  ),
  Others: [{ name: say(SALT, language), cat: 'Others', total: 1, totalWeight: 5 }],
});

/** As people buy it: by the piece or loaf, milk by the litre, everything else in grams. */
function toBuy({ unit, name, grams }: Ingredient, weight: number): { amount: number; unit: string } {
  if (unit === 'whole' || unit === 'slice') return { amount: Math.ceil(weight / grams), unit: 'whole' };
  if (name === INGREDIENTS.milk.name) return { amount: Math.ceil(weight / 500) / 2, unit: 'litre' };
  return { amount: Math.round(weight), unit: 'gm' };
}

/** The newer form of the list. Things without a category are under "undefined". */
export const createCart = (recipes: Recipe[], wishes: Wishes, language: Language) => ({
  ...Object.fromEntries(
    [...collect(recipes).values()].map((items) => [
      say(items[0].ingredient.category, language),
      items.map(({ ingredient, amount }) => {
        const weight = amount * ingredient.grams;
        const named = (one: Ingredient) => ({ name: say(one.name, language), ...toBuy(one, weight) });
        return { ...named(ingredient), replaces: othersLike(ingredient, wishes).map(named) };
      }),
    ]),
  ),
  undefined: [{ name: say(SALT, language), amount: '5', unit: 'gm' }],
});
