import { StyleSheet } from 'react-native';
import { FontFamilies } from '../i18n/fonts';
import { SWATCH } from './colors';
import { rf } from './Responsive';

/** The named text sizes. They depend on the writing direction in which the app has started. */
const SIZES = { S: rf(11), L: rf(13), XL: rf(15), XXL: rf(17), XXXL: rf(27) };

/** The flag has no effect. */
export const pallette = (_darkMode?: boolean) => ({
  accent: SWATCH.orange1,
  secondary: SWATCH.grey1,
  positive: SWATCH.orange1,
  negative: SWATCH.grey1,
});

export const typographyColors = (darkMode = false) => ({
  screenTitle: SWATCH.black2,
  sectionTitle: SWATCH.black2,
  primary: SWATCH.black1,
  lightText1: SWATCH.grey2,
  lightText2: SWATCH.grey3,
  attention1: pallette(darkMode).accent,
  confirmation1: pallette(darkMode).accent,
  confirmation2: SWATCH.green1,
});

const bold = FontFamilies.CairoBold;
const regular = FontFamilies.CairoRegular;
const colors = typographyColors();

const styles = StyleSheet.create({
  screenTitle: { fontFamily: bold, fontSize: SIZES.L, color: colors.screenTitle },
  sectionTitle: { fontFamily: bold, fontSize: SIZES.XXL, color: colors.sectionTitle },
  promo: { fontFamily: bold, fontSize: SIZES.XXXL, color: colors.sectionTitle },
  primary: { fontFamily: regular, fontSize: SIZES.XL, color: colors.primary },
  secondary: { fontFamily: regular, fontSize: SIZES.XL, color: colors.lightText2 },
  itemTitle: { fontFamily: bold, fontSize: SIZES.XL, color: colors.lightText2 },
  itemDescription: { fontFamily: regular, fontSize: SIZES.L, color: colors.lightText1 },
  passive: { fontFamily: regular, fontSize: SIZES.S, color: colors.lightText1 },
  attention1: { fontFamily: bold, fontSize: SIZES.L, color: colors.attention1 },
  confirmation1: { fontFamily: bold, fontSize: SIZES.XL, color: colors.confirmation1 },
  confirmation2: { fontFamily: bold, fontSize: SIZES.XL, color: colors.confirmation2 },
  // In a right-to-left layout, phones swap left and right; in a browser `TrivonaText` does.
  alignStart: { textAlign: 'left' },
  alignEnd: { textAlign: 'right' },
});

/** The named text styles. Neither parameter has an effect. */
export const typography = (_darkMode?: boolean, _isRTL?: boolean) => styles;
