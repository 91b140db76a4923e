import type { TextStyle } from 'react-native';

/** Where a text ends with a certain line, a browser shows the top of the next one in whatever room is below. */
export const ROOM_FOR_TAILS: TextStyle = {
  paddingTop: 12,
  marginTop: -12,
  paddingBottom: 2,
  marginBottom: -2,
};
