import type { SwitchProps, ViewStyle } from 'react-native';

/** A phone's own switch has its size and its colours. */
export const SWITCH_SIZE: ViewStyle | undefined = undefined;
export const fitSwitch = (props: SwitchProps): SwitchProps => props;
