import type { TextStyle } from 'react-native';

/**
 * Phones cut off what reaches out of a line, as the tail of a last letter does where lines stand close. This gives a
 * large text room for it, without moving anything.
 */
export const ROOM_FOR_TAILS: TextStyle = { paddingVertical: 12, marginVertical: -12 };
