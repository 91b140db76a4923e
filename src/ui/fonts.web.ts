import cairoArabicLight from '@fontsource/cairo/files/cairo-arabic-300-normal.woff2';
import cairoArabicRegular from '@fontsource/cairo/files/cairo-arabic-400-normal.woff2';
import cairoArabicSemiBold from '@fontsource/cairo/files/cairo-arabic-600-normal.woff2';
import cairoArabicBold from '@fontsource/cairo/files/cairo-arabic-700-normal.woff2';
import cairoLatinLight from '@fontsource/cairo/files/cairo-latin-300-normal.woff2';
import cairoLatinRegular from '@fontsource/cairo/files/cairo-latin-400-normal.woff2';
import cairoLatinSemiBold from '@fontsource/cairo/files/cairo-latin-600-normal.woff2';
import cairoLatinBold from '@fontsource/cairo/files/cairo-latin-700-normal.woff2';
import { FontFamilies } from '../i18n/fonts';
import { addPageStyle } from './pageStyle.web';

/** Each family's weight and its files: Arabic, and all the rest. */
export const FACES: Record<string, { weight: string; arabic: string; latin: string }> = {
  [FontFamilies.CairoLight]: { weight: '300', arabic: cairoArabicLight, latin: cairoLatinLight },
  [FontFamilies.CairoRegular]: { weight: '400', arabic: cairoArabicRegular, latin: cairoLatinRegular },
  [FontFamilies.CairoSemiBold]: { weight: '600', arabic: cairoArabicSemiBold, latin: cairoLatinSemiBold },
  [FontFamilies.CairoBold]: { weight: '700', arabic: cairoArabicBold, latin: cairoLatinBold },
};

const ARABIC = 'U+0600-06FF,U+0750-077F,U+08A0-08FF,U+FB50-FDFF,U+FE70-FEFC';

/** Declared for all weights, so that the browser doesn't thicken a font that is already bold. */
const face = (family: string, file: string, range = '') =>
  `@font-face{font-family:"${family}";font-weight:1 1000;font-display:swap;src:url("${file}") format("woff2")${range}}`;

/** A system font with Cairo's line height, used until Cairo has loaded, so that the layout doesn't jump. */
export const STAND_IN = 'Trivona-Stand-In';
const SYSTEM_FACES = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'DejaVu Sans'];
const standIn =
  `@font-face{font-family:"${STAND_IN}";src:${SYSTEM_FACES.map((name) => `local("${name}")`).join()};` +
  'ascent-override:130.3%;descent-override:57.1%;line-gap-override:0%}';

const usual = `[data-frame]{font-family:"${FontFamilies.CairoRegular}",${STAND_IN},sans-serif}`;

// The browser loads a file when a text first needs it, so declaring all of them costs nothing.
addPageStyle(
  standIn +
    usual +
    Object.entries(FACES)
      .map(
        ([family, { arabic, latin }]) =>
          face(family, latin) + face(family, arabic, `;unicode-range:${ARABIC}`),
      )
      .join(''),
);

// Every first screen has bold text in both scripts, so both files are loaded while the rest of the app's code is still
// starting.
document.fonts?.load(`1em ${FontFamilies.CairoBold}`, 'a\u0623').catch(() => undefined);

/** Texts show at once, in the stand-in font. */
export const useFontsReady = () => true;
