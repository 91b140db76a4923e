/*
 * Takes its press retention from `usePressRetention`; a `pressRetentionOffset` from the caller
 * wins, being spread later.
 */
import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { usePressRetention } from '../scrolling/sideways';

export const TrivonaPressable = (props: PressableProps & { ref?: Ref<View> }) => (
  <Pressable pressRetentionOffset={usePressRetention()} {...props} />
);
