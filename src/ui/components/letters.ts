import type { TextStyle } from 'react-native';
import { FontFamilies } from '../../i18n/fonts';
import { rf } from '../Responsive';

/** How a text of the older design frame is written. */
export const letters = (weight: 'Regular' | 'SemiBold' | 'Bold', size: number, color: string): TextStyle => ({
  fontFamily: FontFamilies[`Cairo${weight}`],
  fontSize: rf(size),
  color,
});

/**
 * Phones cut off what reaches out of a line, as the tail of a last letter does where lines stand close. This gives a
 * large text room for it, without moving anything.
 */
export const ROOM_FOR_TAILS: TextStyle = { paddingVertical: 12, marginVertical: -12 };

/** The same for a text that ends with a certain line: a browser would show the top of the next one in more room. */
export const ROOM_FOR_LAST_TAILS: TextStyle = {
  paddingTop: 12,
  marginTop: -12,
  paddingBottom: 2,
  marginBottom: -2,
};
