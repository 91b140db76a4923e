import type { GestureResponderEvent } from 'react-native';

/** Whether a press that reached the area around it was meant for a control. On phones controls keep theirs. */
export const isOnControl = (_press: GestureResponderEvent): boolean => false;
