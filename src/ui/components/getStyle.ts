import type { TextStyle, ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { responsiveOnHeightScale, rh, rw } from '../Responsive';
import { letters } from './letters';

/** The greatest height of a button, unless the caller's own style sets another. */
const HIGHEST = 54;

interface ButtonStyle {
  /** The view around the button, which only `native` ones have. */
  container: ViewStyle;
  btn: ViewStyle;
  text: TextStyle;
}

/** The styles of an `ActionBtn` for the height that the caller asks for. */
export function getStyle(height = HIGHEST, negative = false): ButtonStyle {
  const capped = Math.min(responsiveOnHeightScale(height), HIGHEST);
  const borderRadius = rw(capped / 2);
  return {
    container: { width: '100%', borderRadius, overflow: 'hidden' },
    btn: {
      height: rh(capped),
      borderRadius,
      overflow: 'hidden',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: rw(8),
      backgroundColor: negative ? '#F3F3F3' : AppColors.pumpkinOrange,
    },
    text: { ...letters('Bold', 18, negative ? AppColors.dimGray : '#fff'), textAlign: 'center' },
  };
}

const roundEnds = (height: number) => ({ height, borderRadius: height / 2 });

/** For a page's main action. At least 48 high: on a short phone the usual height is hard to hit. */
export const MAIN_ACTION = roundEnds(Math.max(rh(54), 48));
