import type { TextStyle } from 'react-native';

/**
 * Phones cut off letters that reach out of their line, which happens to large texts with close lines. The padding makes
 * room, and the negative margin keeps everything in place.
 */
export const ROOM_FOR_TAILS: TextStyle = { paddingVertical: 12, marginVertical: -12 };
