import { createContext, type ReactNode, useMemo, useState } from 'react';
import { State } from '../store/state';
import { opaqueColor } from './colors';
import { pallette, typography } from './typography';

const scaleX = (factor: 1 | -1) => ({ transform: [{ scaleX: factor }] });

/** Mirrors, in a left-to-right layout, what is drawn for right to left: back arrows, chevrons. */
export const reverse = (isRTL: boolean) => scaleX(isRTL ? 1 : -1);

/** Mirrors, in a right-to-left layout, what is drawn for left to right. */
export const switchReverse = (isRTL: boolean) => scaleX(isRTL ? -1 : 1);

export const trans5 = (colour: string) => opaqueColor(colour, 5);
export const trans10 = (colour: string) => opaqueColor(colour, 10);
export const trans40 = (colour: string) => opaqueColor(colour, 40);

type SetFlag = (flag: boolean) => void;
const ignore: SetFlag = () => undefined;

export const generateTheme = (isRTL = true, setRTL = ignore, darkMode = false, setDarkMode = ignore) => ({
  pallette: pallette(darkMode),
  typography: typography(darkMode, isRTL),
  isRTL,
  setRTL,
  darkMode,
  setDarkMode,
  common: { reverse: reverse(isRTL), switchReverse: switchReverse(isRTL) },
  helpers: { trans5, trans10, trans40 },
});

export type Theme = ReturnType<typeof generateTheme>;

/** No default: only components inside the `ThemeProvider` read this. */
export const ThemeContext = createContext(undefined as unknown as Theme);

export function ThemeProvider({ children }: { children?: ReactNode }) {
  const [darkMode, setDarkMode] = useState(false);
  const [isRTL, setRTL] = useState(() => State.isArabicLang());
  const theme = useMemo(() => generateTheme(isRTL, setRTL, darkMode, setDarkMode), [isRTL, darkMode]);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}
