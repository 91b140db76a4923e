import type { TextStyle } from 'react-native';
import { FontFamilies } from '../../i18n/fonts';
import { rf } from '../Responsive';

/** How a text of the older design frame is written. */
export const letters = (weight: 'Regular' | 'SemiBold' | 'Bold', size: number, color: string): TextStyle => ({
  fontFamily: FontFamilies[`Cairo${weight}`],
  fontSize: rf(size),
  color,
});
