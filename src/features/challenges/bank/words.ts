import { State } from '../../../store/state';

/** A text of the partner in Arabic, the only language that its service knows, and in English. */
export type Words = readonly [arabic: string, english: string];

export const inReadersLanguage = ([arabic, english]: Words): string => (State.isEnglish() ? english : arabic);
