import { type RefObject, use, useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';
import { type Placed, ScrollPortContext } from '../../ui/scrolling/scrollPort';
import type { Box } from './placeBubble';

const LOOK_MS = 100;

export const boxOf = (view: Placed | null | undefined): Box | undefined => {
  const rect = view?.getBoundingClientRect?.();
  return rect && { x: rect.x, y: rect.y, width: rect.width, height: rect.height };
};

const isSame = (one: Box | undefined, other: Box | undefined) =>
  JSON.stringify(one) === JSON.stringify(other);

/**
 * Points of a tall target that have to be visible. A smaller target has to be visible completely, except for one point,
 * to allow for rounding.
 */
const ENOUGH = 60;

function isInSight(target: Box, port: Box): boolean {
  const shown = Math.min(target.y + target.height, port.y + port.height) - Math.max(target.y, port.y);
  return shown >= Math.min(target.height - 1, ENOUGH);
}

export interface Target {
  isInSight: boolean;
  /** The target's position in the window. Unknown in unit tests. */
  box?: Box;
}

const AWAY: Target = { isInSight: false };

/**
 * Finds the target of a bubble once it has stopped moving: screens slide in, and lists above it grow. The target is
 * followed for as long as the bubble is wanted, because a hint at something out of sight explains nothing.
 */
export function useTarget(view: RefObject<View | null>, isAskedFor: boolean): Target {
  const port = use(ScrollPortContext);
  const [target, setTarget] = useState(AWAY);
  useLayoutEffect(() => {
    if (!isAskedFor) return undefined;
    let last: Box | undefined;
    const look = () => {
      const box = boxOf(view.current);
      const opening = boxOf(port?.current);
      const isThere = !box || !opening || isInSight(box, opening);
      const isAtRest = !box || isSame(box, last);
      last = box;
      setTarget((known) => {
        if (!isThere) return AWAY;
        if (!isAtRest || (known.isInSight && isSame(known.box, box))) return known;
        return { isInSight: true, box };
      });
    };
    look();
    const timer = setInterval(look, LOOK_MS);
    return () => {
      clearInterval(timer);
      setTarget(AWAY);
    };
  }, [view, port, isAskedFor]);
  return target;
}
