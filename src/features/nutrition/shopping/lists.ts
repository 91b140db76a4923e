import type { Cart, NutritionPlan, ShoppingItem, ShoppingWeeks, WeighedItem } from '../../../api/records';
import { amountToBuy } from '../../../helpers/meals';
import { shownNumber, translate } from '../../../i18n';
import { State } from '../../../store';
import { formatingRoundNumber } from '../plan/figures';

export interface Alternative {
  name: string;
  amount: string;
}

export interface ShoppingRow {
  /** The whole item that the row shows. Ticks are stored as copies of it, see `isTicked`. */
  item: object;
  name: string;
  amount: string;
  alternatives: Alternative[];
}

export interface ShoppingContent {
  categories: { title: string; rows: ShoppingRow[] }[];
  /**
   * The articles come before the category with this index, or at the end if it is the number of categories. Without it
   * there are no articles.
   */
  articlesAt?: number;
}

/** The newer form of the list if this week's plan has it, otherwise the older one. */
export const shoppingListOf = (plan?: NutritionPlan | null): Cart | ShoppingWeeks | undefined =>
  State.isShoppingListV2() ? plan?.cart : plan?.shopping_list;

interface MergedItem extends WeighedItem {
  /** In how many weeks the item is needed, if in more than one. */
  hit?: number;
}

/** Merges the lists of several weeks. The weights of the same item are added up. */
export function merge(weeks: number[], list?: ShoppingWeeks | null): Record<string, MergedItem[]> {
  const merged: Record<string, MergedItem[]> = {};
  for (const week of weeks)
    for (const [category, items] of Object.entries(list?.[week + 1] ?? {})) {
      const known = merged[category];
      if (!known) merged[category] = (items ?? []).map((item) => ({ ...item }));
      else for (const item of items ?? []) addTo(known, item);
    }
  return merged;
}

function addTo(items: MergedItem[], item: WeighedItem): void {
  const same = items.find(({ name }) => name === item.name);
  if (!same) {
    items.push({ ...item });
    return;
  }
  same.hit = (same.hit ?? 1) + 1;
  same.total = (same.total ?? 0) + (item.total ?? 0);
  same.totalWeight = (same.totalWeight ?? 0) + (item.totalWeight ?? 0);
}

const inGrams = (weight: number | string) => `${shownNumber(weight)} ${translate('Nutrition.units.gram')}`;

function alternativesByWeight({ total = 0, replaces }: WeighedItem): Alternative[] {
  return (replaces?.replaces ?? [])
    .map(({ name, weight }) => ({ name, weight: String(weight ?? '').trim() }))
    .filter(({ weight }) => weight && weight !== 'NaN')
    .map(({ name, weight }) => {
      const grams = total * Number(weight);
      return { name, amount: Number.isNaN(grams) ? weight : inGrams(formatingRoundNumber(grams)) };
    });
}

/** The older list has weights in grams, and a category "Others" that isn't shown. */
export function shoppingListV1(weeks: number[], list?: ShoppingWeeks | null): ShoppingContent {
  const categories = Object.entries(merge(weeks, list))
    .filter(([category, items]) => category !== 'Others' && items.length)
    .map(([category, items]) => ({
      title: items[0].cat ?? category,
      rows: items
        .filter(({ totalWeight }) => totalWeight)
        .map((item) => ({
          item,
          name: item.name,
          amount: inGrams(item.totalWeight!),
          alternatives: alternativesByWeight(item),
        })),
    }));
  return { categories, articlesAt: categories.length ? 1 : undefined };
}

const counted = (items?: ShoppingItem[] | null) =>
  (items ?? [])
    .filter(({ amount }) => amount)
    .map((item) => ({ item, name: item.name, amount: amountToBuy(item.amount!, item.unit) }));

/** The newer list has amounts in different units. */
export function shoppingListV2(list?: Cart | null): ShoppingContent {
  const shown = Object.entries(list ?? {})
    .map(([category, items], position) => ({
      position,
      title: category === 'undefined' ? translate('NewLevelPopup.category.others') : category,
      rows: counted(items).map((row) => ({ ...row, alternatives: counted(row.item.replaces) })),
    }))
    .filter(({ rows }) => rows.length);
  const second = shown.findIndex(({ position }) => position === 1);
  return { categories: shown, articlesAt: second < 0 ? undefined : second };
}

/** The list as a text for sharing. */
export const listAsText = ({ categories }: ShoppingContent): string =>
  categories
    .map(({ title, rows }) =>
      [`${title}: \n`, ...rows.map(({ name, amount }) => `${name} ${amount}. \n`)].join(''),
    )
    .join('');
