/** Sorts records in place by where their field's value stands in `order`; values that it lacks come first. */
export const mapOrder = <Item extends object>(
  items: Item[],
  order: readonly unknown[],
  field: keyof Item,
) => {
  const positionOf = (item: Item) => order.indexOf(item[field]);
  return items.sort((one, other) => (one && other ? positionOf(one) - positionOf(other) : 0));
};
