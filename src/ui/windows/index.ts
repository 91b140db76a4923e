export { carryIntoWindows } from './carriedContexts';
export type { Layer, WindowLook } from './openWindows';
export { useBackKey } from './useBackKey';
export { useIsInFront } from './useIsInFront';
export { Window, type WindowProps } from './Window';
export { WindowHost } from './WindowHost';
