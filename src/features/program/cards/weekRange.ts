/** Whether the week lies inside the range. It can't be deselected then, because the range would fall apart. */
export const isHeld = (checked: number[], week: number): boolean =>
  checked.some((other) => other < week) && checked.some((other) => other > week);

/** The range after a tap on a week; the same list where the tap changes nothing. */
export function tapWeek(checked: number[], week: number): number[] {
  if (checked.includes(week)) {
    const isNeeded = checked.length === 1 || isHeld(checked, week);
    return isNeeded ? checked : checked.filter((other) => other !== week);
  }
  const range = [...checked];
  let last = range[range.length - 1];
  while (last !== week) {
    last += Math.sign(week - last);
    if (!range.includes(last)) range.push(last);
  }
  return range;
}
