import others from '../../../../assets/icons/others.json';
import type { Drawing } from './drawings';

const drawings: Record<string, Drawing> = others;

/** The drawings that the first screens don't need. */
export const useOtherDrawings = (_isNeeded: boolean): Record<string, Drawing> | undefined => drawings;
