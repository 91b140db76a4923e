import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoveredProps } from './Covered';

/** `inert` keeps the Tab key out as well. What had the focus gets it back. */
export function Covered({ isCovered, takesFocus, ...others }: CoveredProps) {
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement;
    if (!isCovered) {
      if (takesFocus && !element.contains(document.activeElement)) element.focus({ preventScroll: true });
      return undefined;
    }
    const focused = element.contains(document.activeElement) ? (document.activeElement as HTMLElement) : null;
    element.inert = true;
    return () => {
      element.inert = false;
      focused?.focus({ preventScroll: true });
    };
  }, [isCovered, takesFocus]);
  const dialog = takesFocus && ({ role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const);
  return <View {...others} {...dialog} ref={box} />;
}
