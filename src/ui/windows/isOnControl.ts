import type { GestureResponderEvent } from 'react-native';

/**
 * Whether a press on an area was meant for a control inside. Never on phones, where controls don't pass on their
 * presses.
 */
export const isOnControl = (_press: GestureResponderEvent): boolean => false;
