import type { TextStyle } from 'react-native';
import { FontFamilies } from '../../i18n/fonts';
import { rf } from '../Responsive';

/** The style of a text whose size is given for the older design frame. */
export const letters = (weight: 'Regular' | 'SemiBold' | 'Bold', size: number, color: string): TextStyle => ({
  fontFamily: FontFamilies[`Cairo${weight}`],
  fontSize: rf(size),
  color,
});
