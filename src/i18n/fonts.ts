/*
 * Names the registered fonts and picks a Cairo weight by the layout direction at the time of the
 * call.
 */
import { direction } from '../platform/direction';

/** The names under which the fonts are registered. */
export const FontFamilies = {
  CairoLight: 'Cairo-Light',
  CairoRegular: 'Cairo-Regular',
  CairoSemiBold: 'Cairo-SemiBold',
  CairoBold: 'Cairo-Bold',
  CairoBlack: 'Cairo-Black',
  HelvLight: 'HelveticaNeueLTArabic-Light',
  HelvRoman: 'HelveticaNeueLTArabic-Roman',
  HelvBold: 'HelveticaNeueLTArabic-Bold',
} as const;

/**
 * Each weight needs a matching Cairo entry above, as the lookup builds its key from it.
 */
export type FontWeightName = 'Light' | 'Regular' | 'SemiBold' | 'Bold' | 'Black';

export const getFontByDirection = (ltrWeight: FontWeightName, rtlWeight: FontWeightName) =>
  FontFamilies[`Cairo${direction.isRightToLeft() ? rtlWeight : ltrWeight}`];
