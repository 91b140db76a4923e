/**
 * What the root view and the first screens need of this room. They take it from here: the index beside it brings
 * the whole kit along, which a first visit would have to load before it shows anything.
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
