/** As the service writes "nothing left out"; so does the empty text. Its own lists may offer it as a choice. */
export const NOTHING = 'nothing';

/** The values in a text such as "milk_free|cheese", in the order of picking. */
export const foodsIn = (text: string): string[] => (text ? text.split('|') : []);

/** The same for foods to leave out: `NOTHING` alone when there are none. */
export function excludedIn(excluded: string): string[] {
  const foods = foodsIn(excluded);
  return !foods.length || foods.includes(NOTHING) ? [NOTHING] : foods;
}

/** The text after a tap on a food. */
export function toggleFood(foods: string, food: string): string {
  if (food === NOTHING) return NOTHING;
  const others = excludedIn(foods).filter((one) => one !== NOTHING);
  const next = others.includes(food) ? others.filter((one) => one !== food) : [...others, food];
  return next.join('|');
}

const CHEESES = ['ing_light_cheese', 'ing_cooked_cheese'];

export const areOnlyCheeses = (foods: readonly string[]): boolean =>
  foods.every((food) => CHEESES.includes(food));

/** Why the ingredients don't make a meal yet. */
export function missingIn(foods: readonly string[]): 'more' | 'otherThanCheese' | undefined {
  if (foods.length < 2) return 'more';
  return foods.length === 2 && areOnlyCheeses(foods) ? 'otherThanCheese' : undefined;
}
