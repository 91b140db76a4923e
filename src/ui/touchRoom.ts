import { useState } from 'react';
import type { Insets, LayoutChangeEvent, PressableProps } from 'react-native';
import { usePressRetention } from './scrolling/sideways';

/** What a finger needs, in each direction. */
const ROOM = 44;

const missing = (length: number) => Math.max((ROOM - length) / 2, 0);

type Reach = Pick<PressableProps, 'hitSlop' | 'onLayout' | 'pressRetentionOffset'>;

/** Lets a finger hit a button that is drawn smaller than a finger: the button takes the returned properties. */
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
