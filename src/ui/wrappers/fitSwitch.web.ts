import type { SwitchProps, ViewStyle } from 'react-native';

export const SWITCH_SIZE: ViewStyle = { height: 28 };

/** react-native-web takes the thumb colour of a switch that is on from another property. */
export const fitSwitch = (props: SwitchProps): SwitchProps => ({
  ...{ activeThumbColor: props.thumbColor },
  ...props,
});
