/*
 * Wraps the native scroll view and tells the components inside, through two contexts, whether a
 * row around them is mirrored and which upright scroll view is nearest.
 */
import { type Ref, use, useImperativeHandle, useRef } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';
import { direction } from '../../platform/direction';
import { type Placed, ScrollPortContext } from './scrollPort';
import { MirroredRowContext } from './sideways';
import { useTouchHold } from './useTouchHold';

export function Scroller({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const isMirrored = Boolean(props.horizontal) && Platform.OS === 'ios' && direction.isRightToLeft();
  const isInMirrored = use(MirroredRowContext);
  const outer = use(ScrollPortContext);
  const port = useRef<ScrollView & Placed>(null);
  // The context needs `port`, so the caller's ref is handed the same instance.
  useImperativeHandle(ref, () => port.current as ScrollView, []);
  // A row passes on the outer port, since it doesn't scroll up and down itself.
  return (
    <MirroredRowContext value={isMirrored || isInMirrored}>
      <ScrollPortContext value={props.horizontal ? outer : port}>
        <ScrollView {...props} {...useTouchHold(props)} ref={port} />
      </ScrollPortContext>
    </MirroredRowContext>
  );
}
