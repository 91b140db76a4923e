import type { TextStyle } from 'react-native';

/** Less room below: after the last line of `numberOfLines`, a browser would show the top of the next one there. */
export const ROOM_FOR_TAILS: TextStyle = {
  paddingTop: 12,
  marginTop: -12,
  paddingBottom: 2,
  marginBottom: -2,
};
