import type { TextStyle, ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { responsiveOnHeightScale, rh, rw } from '../Responsive';
import { letters } from './letters';

/** No button of the app is higher, unless its user's own style says so. */
const HIGHEST = 54;

interface ButtonStyle {
  /** The frame around the press target, which only some buttons have. */
  container: ViewStyle;
  btn: ViewStyle;
  text: TextStyle;
}

/** The look of an `ActionBtn` for the height that its user wishes. */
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
    text: { ...letters('Bold', 18, negative ? '#848484' : '#fff'), textAlign: 'center' },
  };
}

const roundEnds = (height: number) => ({ height, borderRadius: height / 2 });

/** For a page's main action: on a short phone the usual height is hard to hit. */
export const MAIN_ACTION = roundEnds(Math.max(rh(54), 48));
