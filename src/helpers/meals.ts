import type { Cart, NutritionDay } from '../api/records';
import { counted, type Noun } from '../i18n/counting';
import { shownNumber } from '../i18n/digits';
import { translate } from '../i18n/translate';
import { sameId } from '../runtime/sameId';

/** The first dish of each meal, sorted so that days can be compared. */
const mealsOf = (day: NutritionDay): string =>
  (day.sections ?? [])
    .map((section) => section.items?.[0]?.items?.[0]?.element?.id)
    .sort()
    .join();

export function isDayNutrationUnique(day: NutritionDay, week: NutritionDay[]): boolean {
  const meals = mealsOf(day);
  return !week.some((other) => !sameId(other.day, day.day) && mealsOf(other) === meals);
}

const NOUNS = new Map<string, Noun>([
  ['whole', 'piece'],
  ['litre', 'liter'],
]);

/** An amount in the shopping list: "500 g", "7 pcs". */
export function amountToBuy(amount: number | string, unit: string): string {
  const noun = NOUNS.get(unit);
  if (noun) return counted(Number(amount), noun);
  return `${shownNumber(amount)} ${unit === 'gm' ? translate('Nutrition.units.gram') : unit}`;
}

/** The shopping list as a text for sharing; a single space if it can't be read. */
export function buildSharePoints(list?: Cart | null): string {
  try {
    return Object.entries(list!)
      .map(([category, items]) => ({ category, items: items.filter(({ amount }) => amount) }))
      .filter(({ items }) => items.length)
      .map(({ category, items }, position) => {
        const title = category === 'undefined' ? translate('NewLevelPopup.category.others') : category;
        const lines = items.map(({ name, amount, unit }) => `-${name} ${amountToBuy(amount!, unit)}.`);
        return [position ? '---' : '', `${title}:`, ...lines].join('\n');
      })
      .join('\n');
  } catch {
    return ' ';
  }
}
