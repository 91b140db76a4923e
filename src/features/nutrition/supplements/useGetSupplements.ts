/*
 * Flattens a day's sections and their groups into rows that each carry their time, then sorts
 * these into mandatory and optional.
 */
import { useMemo } from 'react';
import type { MealItem, MealSection, SupplementPlan } from '../../../api/records';

export type SupplementDay = NonNullable<SupplementPlan['schedule']>[number];

export interface SupplementRow {
  time: MealSection['element'];
  supplement: MealItem;
}

/**
 * Strict on purpose: the string "0" or an absent type means mandatory.
 */
const isOptional = ({ type }: MealItem) => type === 0 || type === 'optional';

/** The mandatory and the optional supplements of a day, each in the order of the day. */
export function splitSupplements(entry?: SupplementDay | null) {
  // Sections or groups without items add no rows.
  const rows = (entry?.sections ?? []).flatMap(({ element, items }) =>
    (items ?? []).flatMap((group) =>
      (group.items ?? []).map((supplement) => ({ time: element, supplement })),
    ),
  );
  return {
    mandatory: rows.filter(({ supplement }) => !isOptional(supplement)),
    optionals: rows.filter(({ supplement }) => isOptional(supplement)),
  };
}

/**
 * Recomputed only for another `entry` object, not for one changed in place.
 */
export const useGetSupplements = (entry?: SupplementDay | null) =>
  useMemo(() => splitSupplements(entry), [entry]);
