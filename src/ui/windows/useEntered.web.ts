import type { OpenWindow } from './openWindows';
import type { Start } from './useEntered';

/** Nothing to do: `Covered` gives the window the focus, and so its name is said. */
export const useEntered = (_window: OpenWindow, _isCovered: boolean): Start => ({});
