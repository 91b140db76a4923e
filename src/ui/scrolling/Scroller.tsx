import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useTouchHold } from './useTouchHold';

export const Scroller = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...props} {...useTouchHold(props)} />
);
