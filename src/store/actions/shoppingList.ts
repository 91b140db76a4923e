import type { NutritionPlan } from '../../api/records';
import { State } from '../state';
import type { Dispatch } from '../types';

type ShoppingList = NutritionPlan['shopping_list'] | null;

const firstWeek = (list?: ShoppingList) => JSON.stringify(Object.values(list ?? {})[0] ?? {});

/** Empties the cart when a new plan brings another shopping list; what was ticked may not be on it. */
export function resetShopingList(newList: ShoppingList, dispatch: Dispatch): void {
  const plan = State.getDefaultSub().nutration;
  if (plan && !plan.shopping_list) return;
  if (!plan || firstWeek(newList) !== firstWeek(plan.shopping_list)) {
    dispatch({ type: 'ADD_TO_CART', data: [] });
  }
}
