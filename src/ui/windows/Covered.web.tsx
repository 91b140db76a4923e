import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { addPageStyle } from '../pageStyle.web';
import type { CoveredProps } from './Covered';
import { turnFocus } from './turnFocus.web';

// `will-change` gives each window a layer of its own. Without it, Chromium draws the backdrop twice behind round
// corners.
addPageStyle('[role=dialog]{will-change:transform}[role=dialog]:focus-visible{outline:none}');

/** The name of a window without a label, for screen readers: its title, or else its first text. */
function nameOf(dialog: HTMLElement): string {
  const first = dialog.querySelector('h1,[role=heading]') ?? dialog.querySelector('[dir=auto],[aria-label]');
  return first?.textContent || first?.getAttribute('aria-label') || '';
}

/** `inert` also keeps the Tab key out. Once uncovered, the element that had the focus gets it back. */
export function Covered({ isCovered, takesFocus, ...others }: CoveredProps) {
  const box = useRef<View>(null);
  const focused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const active = document.activeElement as HTMLElement | null;
    const isInside = element.contains(active);
    element.inert = isCovered;
    if (isCovered) {
      focused.current = isInside ? active : null;
      return;
    }
    const next = focused.current ?? (takesFocus && !isInside ? element : null);
    focused.current = null;
    next?.focus({ preventScroll: true });
  }, [isCovered, takesFocus]);
  // After each render, since an open window may change its content.
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement;
    if (takesFocus && !others.accessibilityLabel) element.ariaLabel = nameOf(element);
  });
  const dialog = takesFocus && {
    role: 'dialog' as const,
    'aria-modal': true,
    tabIndex: -1 as const,
    onKeyDown: turnFocus as never,
  };
  return <View {...others} {...dialog} ref={box} />;
}
