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
export * from './components';
export { LeftToRight } from './LeftToRight';
export * as NewResponsive from './NewResponsive';
export * as Responsive from './Responsive';
export { SoundManager, type SoundName } from './SoundManager';
export { offsetFromStart } from './scrolling/metrics';
export * from './theme';
export { pallette, typography, typographyColors } from './typography';
export * from './windows';
export * from './wrappers';
