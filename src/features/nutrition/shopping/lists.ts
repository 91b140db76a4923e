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
  /** The record as it is shown: ticks are kept by it. */
  item: object;
  name: string;
  amount: string;
  alternatives: Alternative[];
}

export interface ShoppingContent {
  categories: { title: string; rows: ShoppingRow[] }[];
  /** The articles stand before the category of this position; without one there are none. */
  articlesAt?: number;
}

/** The list that counts: the newer one, once this week's plan has it. */
export const shoppingListOf = (plan?: NutritionPlan | null): Cart | ShoppingWeeks | undefined =>
  State.isShoppingListV2() ? plan?.cart : plan?.shopping_list;

interface MergedItem extends WeighedItem {
  /** Of an item that several weeks have: how many of them. */
  hit?: number;
}

/** The categories of several weeks in one, with the weights of what they share added up. */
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

/** The older list: weights, and a category "Others" that nobody has to buy. */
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

/** The newer list: amounts in units of their own. */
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

/** What is sent to somebody who does the shopping. */
export const listAsText = ({ categories }: ShoppingContent): string =>
  categories
    .map(({ title, rows }) =>
      [`${title}: \n`, ...rows.map(({ name, amount }) => `${name} ${amount}. \n`)].join(''),
    )
    .join('');
