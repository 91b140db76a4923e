import { useSyncExternalStore } from 'react';
import type { MealElement } from '../../../api/records';
import { swapAlternativeMealWithCurrent } from '../../../store/actions';
import { root } from '../../../store/root';

type RecipeId = NonNullable<MealElement['id']>;

/** The dishes that are being replaced. */
let leaving: readonly RecipeId[] = [];
const listeners = new Set<() => void>();

function setLeaving(dishes: readonly RecipeId[]): void {
  leaving = dishes;
  for (const listener of listeners) listener();
}

function watch(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Replaces a dish of the plan by another. The service finds the meal by its present dish, so it can't be swapped again
 * until the new plan has loaded.
 */
export async function swapMeal(from: RecipeId, to: RecipeId): Promise<void> {
  if (leaving.includes(from)) return;
  setLeaving([...leaving, from]);
  await root.dispatch(swapAlternativeMealWithCurrent(from, to));
  setLeaving(leaving.filter((dish) => dish !== from));
}

/** Whether this dish is being replaced. */
export function useIsLeaving({ id }: MealElement): boolean {
  const dishes = useSyncExternalStore(watch, () => leaving);
  return id !== undefined && dishes.includes(id);
}
