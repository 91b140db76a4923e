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
 * Puts another dish in the place of a meal's present one, by which the service finds it: until the new plan is there,
 * the meal can't be swapped again.
 */
export async function swapMeal(from: RecipeId, to: RecipeId): Promise<void> {
  if (leaving.includes(from)) return;
  setLeaving([...leaving, from]);
  await root.dispatch(swapAlternativeMealWithCurrent(from, to));
  setLeaving(leaving.filter((dish) => dish !== from));
}

/** Whether another dish is on its way for this one. */
export function useIsLeaving({ id }: MealElement): boolean {
  const dishes = useSyncExternalStore(watch, () => leaving);
  return id !== undefined && dishes.includes(id);
}
