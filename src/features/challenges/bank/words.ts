import { State } from '../../../store/state';

/** The partner's own wording, which its service knows in Arabic only, beside its English. */
export type Words = readonly [arabic: string, english: string];

export const inReadersLanguage = ([arabic, english]: Words): string => (State.isEnglish() ? english : arabic);
