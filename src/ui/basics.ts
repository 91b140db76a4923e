/**
 * The part of `ui` that the root view and the first screens need. They import this file, since `ui/index.ts` would load
 * everything else before a new user sees anything.
 */
export { AppFrame } from './AppFrame';
export {
  BUTTONS_STYLES,
  type ButtonEffect,
  ButtonsEffects,
  ButtonsTypes,
  type ButtonType,
  useButtonStyles,
} from './buttonStyles';
export { AppColors, COLORS, HEX_OPACITY, opaqueColor, SWATCH } from './colors';
export { letters } from './components/letters';
export { LeftToRight, type LeftToRightProps } from './LeftToRight';
export * as NewResponsive from './NewResponsive';
export * as Responsive from './Responsive';
export * from './theme';
export { pallette, typography, typographyColors } from './typography';
export { WindowHost } from './windows/WindowHost';
export * from './wrappers';
