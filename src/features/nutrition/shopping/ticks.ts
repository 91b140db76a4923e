/** What was bought is told by its whole record: an item that the plan has changed since isn't bought any more. */
export const isTicked = (ticks: unknown[] | undefined, item: object): boolean =>
  (ticks ?? []).some((tick) => JSON.stringify(tick) === JSON.stringify(item));

export const toggleTick = (ticks: unknown[] | undefined, item: object): unknown[] =>
  isTicked(ticks, item)
    ? ticks!.filter((tick) => JSON.stringify(tick) !== JSON.stringify(item))
    : [...(ticks ?? []), item];
