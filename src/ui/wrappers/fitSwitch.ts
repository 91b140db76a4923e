import type { SwitchProps, ViewStyle } from 'react-native';

/** On phones a switch needs no changes. */
export const SWITCH_SIZE: ViewStyle | undefined = undefined;
export const fitSwitch = (props: SwitchProps): SwitchProps => props;
