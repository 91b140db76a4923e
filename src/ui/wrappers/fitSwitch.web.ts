import type { SwitchProps, ViewStyle } from 'react-native';

export const SWITCH_SIZE: ViewStyle = { height: 28 };

/** react-native-web has a thumb colour of its own for the state "on". */
export const fitSwitch = (props: SwitchProps): SwitchProps => ({
  ...{ activeThumbColor: props.thumbColor },
  ...props,
});
