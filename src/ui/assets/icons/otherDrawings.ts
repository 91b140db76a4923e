import others from '../../../../assets/icons/others.json';
import type { Drawing } from './drawings';

const drawings: Record<string, Drawing> = others;

/** The drawings that the first screens do without. */
export const useOtherDrawings = (_isNeeded: boolean): Record<string, Drawing> | undefined => drawings;
