/*
 * Hides both scroll bars unless the caller asks for them. The defaults stand after the spread and
 * use `??`, so an explicit `undefined` hides them too.
 */
import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { Scroller } from '../scrolling/Scroller';

export type TrivonaScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };

export const TrivonaScrollView = (props: TrivonaScrollViewProps) => (
  <Scroller
    {...props}
    showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
    showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
  />
);
