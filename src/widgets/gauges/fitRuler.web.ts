import type { ScrollViewProps, ViewProps } from 'react-native';
import { direction } from '../../platform/direction';
import type { RulerMoves } from './fitRuler';

const PAGE = 10;

function wayOf(key: string): number {
  const forward = direction.isRightToLeft() ? 'ArrowLeft' : 'ArrowRight';
  const backward = direction.isRightToLeft() ? 'ArrowRight' : 'ArrowLeft';
  if (key === 'ArrowUp' || key === forward) return 1;
  if (key === 'ArrowDown' || key === backward) return -1;
  if (key === 'PageUp') return PAGE;
  return key === 'PageDown' ? -PAGE : 0;
}

/** A browser would snap to whole pages, and its arrow keys move by several values. */
export function fitRuler({ step, settle }: RulerMoves): { box: ViewProps; scroller: ScrollViewProps } {
  const onKeyDown = (event: KeyboardEvent) => {
    const way = wayOf(event.key);
    if (way === 0) return;
    event.preventDefault();
    step(way);
  };
  return {
    box: { tabIndex: 0, onKeyDown } as ViewProps,
    // Screen readers read the box instead.
    scroller: { tabIndex: -1, 'aria-hidden': true, onScrollEndDrag: settle } as ScrollViewProps,
  };
}
