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

/** So much of a large target has to show, and all of a smaller one but for a hair. */
const ENOUGH = 60;

function isInSight(target: Box, port: Box): boolean {
  const shown = Math.min(target.y + target.height, port.y + port.height) - Math.max(target.y, port.y);
  return shown >= Math.min(target.height - 1, ENOUGH);
}

export interface Target {
  isInSight: boolean;
  /** Its place in the window; unknown in unit tests. */
  box?: Box;
}

const AWAY: Target = { isInSight: false };

/**
 * Where the target of a bubble lies once it has come to rest: screens slide in, and lists grow above it. It is followed
 * for as long as the bubble is asked for, since a hint about something that is scrolled away explains nothing.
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
