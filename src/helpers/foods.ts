/**
 * The service's value for "no food left out"; an empty text means the same. Lists of the service may offer it as a
 * choice.
 */
export const NOTHING = 'nothing';

/** The values in a text such as "milk_free|cheese", in the order of picking. */
export const foodsIn = (text: string): string[] => (text ? text.split('|') : []);

/** Like `foodsIn`, for foods to leave out: only `NOTHING` if there are none. */
export function excludedIn(excluded: string): string[] {
  const foods = foodsIn(excluded);
  return !foods.length || foods.includes(NOTHING) ? [NOTHING] : foods;
}

/** Adds a food to those to leave out, or removes it. Returns the new text. */
export function toggleFood(foods: string, food: string): string {
  if (food === NOTHING) return NOTHING;
  const others = excludedIn(foods).filter((one) => one !== NOTHING);
  const next = others.includes(food) ? others.filter((one) => one !== food) : [...others, food];
  return next.join('|');
}

const CHEESES = ['ing_light_cheese', 'ing_cooked_cheese'];

export const areOnlyCheeses = (foods: readonly string[]): boolean =>
  foods.every((food) => CHEESES.includes(food));

/** What the ingredients still lack for a meal; undefined if nothing. */
export function missingIn(foods: readonly string[]): 'more' | 'otherThanCheese' | undefined {
  if (foods.length < 2) return 'more';
  return foods.length === 2 && areOnlyCheeses(foods) ? 'otherThanCheese' : undefined;
}
