import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { useTouchRoom } from '../touchRoom';

/** What the app's buttons are made of that fade while they are pressed. */
export const FadingButton = (props: TouchableOpacityProps & { ref?: Ref<View> }) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} {...props} {...useTouchRoom(props)} />
);
