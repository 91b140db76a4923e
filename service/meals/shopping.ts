import { type Language, say } from '../words';
import { INGREDIENTS, type Ingredient, type IngredientName } from './ingredients';
import type { Recipe } from './recipes';

/** What all the recipes need together, by category. */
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

const other = ({ category, name }: Ingredient) =>
  Object.values(INGREDIENTS).find((one) => one.category === category && one.name !== name);

export const createShoppingList = (recipes: Recipe[], language: Language) =>
  Object.fromEntries(
    [...collect(recipes)].map(([category, items]) => [
      category.toLowerCase(),
      items.map(({ ingredient, amount }) => ({
        name: say(ingredient.name, language),
        cat: say(ingredient.category, language),
        total: amount,
        totalWeight: amount * ingredient.grams,
      })),
    ]),
  );

export const createCart = (recipes: Recipe[], language: Language) =>
  Object.fromEntries(
    [...collect(recipes).values()].map((items) => [
      say(items[0].ingredient.category, language),
      items.map(({ ingredient, amount }) => {
        const instead = other(ingredient);
        return {
          name: say(ingredient.name, language),
          amount: amount * ingredient.grams,
          unit: 'gm',
          replaces: instead && [
            { name: say(instead.name, language), amount: amount * ingredient.grams, unit: 'gm' },
          ],
        };
      }),
    ]),
  );
