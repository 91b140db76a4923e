export { GIF } from './GIF';
export { IMAGES } from './IMAGES';
export { Lotties } from './Lotties';
export { MODALS_HEADER_TYPES, MODALS_TYPES, type ModalHeaderType, type ModalType } from './modals';
export { type IconComponent, type IconKey, type IconProps, SVG } from './SVG';
