import { useState } from 'react';
import type { Insets, LayoutChangeEvent, PressableProps } from 'react-native';
import { usePressRetention } from './scrolling/sideways';

/** The smallest width and height that a finger hits reliably. */
const ROOM = 44;

const missing = (length: number) => Math.max((ROOM - length) / 2, 0);

type Reach = Pick<PressableProps, 'hitSlop' | 'onLayout' | 'pressRetentionOffset'>;

/** Enlarges the touch area of a button that is smaller than a finger. The button takes the returned properties. */
export function useTouchRoom({ hitSlop, onLayout }: Reach): Reach {
  const [slop, setSlop] = useState<Insets>();
  const measure = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    const [aside, above] = [missing(width), missing(height)];
    if (aside !== (slop?.left ?? 0) || above !== (slop?.top ?? 0))
      setSlop({ left: aside, right: aside, top: above, bottom: above });
    onLayout?.(event);
  };
  return { hitSlop: hitSlop ?? slop, onLayout: measure, pressRetentionOffset: usePressRetention() };
}
