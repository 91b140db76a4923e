/** Sorts records in place by the position of the field's value in `order`. Values that aren't in it come first. */
export const mapOrder = <Item extends object>(
  items: Item[],
  order: readonly unknown[],
  field: keyof Item,
) => {
  const positionOf = (item: Item) => order.indexOf(item[field]);
  return items.sort((one, other) => (one && other ? positionOf(one) - positionOf(other) : 0));
};
