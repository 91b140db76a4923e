import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { useTouchRoom } from '../touchRoom';

/** The base of buttons that fade while they are pressed. */
export const FadingButton = (props: TouchableOpacityProps & { ref?: Ref<View> }) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} {...props} {...useTouchRoom(props)} />
);
