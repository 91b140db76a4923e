/** The width of the delete button while its row is open. */
export const BUTTON = 72;
/** Where an open row rests: the button and the gap beside it. */
export const OPEN = 82;

/**
 * Where a row comes to rest that was dragged by `way` (negative: back) and released at `offset`. Beyond `OPEN` it is
 * deleted.
 */
export function restOf(offset: number, way: number): number | 'deleted' {
  if (way < 0 || offset < BUTTON / 2) return 0;
  if (offset > OPEN) return 'deleted';
  return offset < BUTTON ? OPEN : offset;
}

/** The delete button grows when the row is dragged further than the button is wide. */
export function buttonWidth(rest: number, way: number): number {
  if (rest === OPEN) return BUTTON + Math.max(0, way);
  return Math.max(BUTTON, way);
}
