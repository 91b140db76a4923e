export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Placement = 'top' | 'bottom';
export type Insets = { top: number; bottom: number; left: number; right: number };

export const ARROW = { width: 11, height: 6 };

const between = (least: number, wished: number, most: number) => Math.max(least, Math.min(wished, most));

interface Question {
  /** The position of the target in `room`. */
  target: Box;
  room: { width: number; height: number };
  bubble: { width: number; height: number };
  insets: Insets;
  placement: Placement;
}

/**
 * Places a bubble on the wished side of its target, or on the other side if only that one has room. The bubble always
 * stays on the screen.
 */
export function placeBubble({ target, room, bubble, insets, placement }: Question) {
  const above = target.y - ARROW.height - bubble.height;
  const below = target.y + target.height + ARROW.height;
  const lowest = room.height - insets.bottom - bubble.height;
  const fits = { top: above >= insets.top, bottom: below <= lowest };
  const other = placement === 'top' ? 'bottom' : 'top';
  const side: Placement = !fits[placement] && fits[other] ? other : placement;
  const centre = target.x + target.width / 2;
  const x = between(insets.left, centre - bubble.width / 2, room.width - insets.right - bubble.width);
  const y = between(insets.top, side === 'top' ? above : below, lowest);
  const arrow = {
    // Keeps the arrow away from the bubble's round corners.
    x: between(x + ARROW.width, centre - ARROW.width / 2, x + bubble.width - 2 * ARROW.width),
    y: side === 'top' ? y + bubble.height : y - ARROW.height,
  };
  return { side, x, y, arrow };
}

/** The room around a target, in four parts. */
export function around({ x, y, width, height }: Box, room: { width: number; height: number }): Box[] {
  return [
    { x: 0, y: 0, width: room.width, height: y },
    { x: 0, y, width: x, height },
    { x: x + width, y, width: room.width - x - width, height },
    { x: 0, y: y + height, width: room.width, height: room.height - y - height },
  ].filter((part) => part.width > 0 && part.height > 0);
}
