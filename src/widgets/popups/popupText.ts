import { type GenderedKey, translate } from '../../i18n';

/**
 * A text in a popup: a translation key, or `{ text }` for a finished one, such as an answer of the server or a text
 * with a value in it.
 */
export type PopupText = GenderedKey | { text: string };

export const textOf = (said: PopupText, isGendered = false): string =>
  typeof said === 'object' ? said.text : translate(said, isGendered);
