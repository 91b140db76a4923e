/** Compares the whole item: if the plan has changed it since, it no longer counts as bought. */
export const isTicked = (ticks: unknown[] | undefined, item: object): boolean =>
  (ticks ?? []).some((tick) => JSON.stringify(tick) === JSON.stringify(item));

export const toggleTick = (ticks: unknown[] | undefined, item: object): unknown[] =>
  isTicked(ticks, item)
    ? ticks!.filter((tick) => JSON.stringify(tick) !== JSON.stringify(item))
    : [...(ticks ?? []), item];
