declare global {
  interface Array<T> {
    /**
     * A copy without duplicates in which the items that pass the test come last. With `toFront` they come
     * first, and the others follow in reverse order.
     */
    promoteItems(test: (item: T) => boolean, toFront?: boolean): T[];
  }
}

function promoteItems<Item>(this: Item[], test: (item: Item) => boolean, toFront = false): Item[] {
  if (!this.length) return this;
  const passing: Item[] = [];
  const others: Item[] = [];
  for (const item of new Set(this)) (test(item) ? passing : others).push(item);
  return toFront && passing.length && others.length
    ? [...passing, ...others.reverse()]
    : [...others, ...passing];
}

// Not enumerable, since some libraries use `for ... in` on lists.
Object.defineProperty(Array.prototype, 'promoteItems', {
  value: promoteItems,
  configurable: true,
  writable: true,
});

export {};
