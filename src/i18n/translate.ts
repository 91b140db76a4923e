import { provide } from '../runtime/services';
import { root } from '../store/root';
import { getSelectedLanguage } from '../store/state/language';
import { getUserGender } from '../store/state/user';
import { getLanguageDictionary, type LanguageName, loadDictionary } from './dictionaries';
import type { TextKey, Translate } from './keys';
import { EGYPTIAN, ENGLISH, type LanguageId, STANDARD_ARABIC } from './languages';

const NAMES: Record<LanguageId, LanguageName> = {
  [STANDARD_ARABIC]: 'Arabic',
  [EGYPTIAN]: 'Egyptian',
  [ENGLISH]: 'English',
};

/** The texts of the chosen language. Looked up at each call, so that a new choice counts at once. */
export const languageSelector = () => getLanguageDictionary(NAMES[getSelectedLanguage()]);

/**
 * Resolves once the texts of a language are loaded: on phones at once, in a browser after a download. Wait for it
 * before the first screen, and before switching to another language while screens are shown.
 */
export const loadLanguage = (id: LanguageId = getSelectedLanguage()): Promise<void> =>
  loadDictionary(NAMES[id]);

/**
 * The text of a key in the chosen language; with `gendered` the form for the user's gender, if there is one. A missing
 * text is empty. A text without a full stop can't be a key and is returned as it is, so names and titles may be passed,
 * too.
 */
export const translate: Translate = (key: string, gendered = false): string => {
  if (typeof key !== 'string' || !key.includes('.') || !root.state.appState) return key;
  const texts = languageSelector();
  if (!texts) return key;
  const form = `${key}.${getUserGender()}`;
  return texts[gendered && form in texts ? form : key] ?? '';
};

/** Replaces the first placeholder, such as "###", with a value. */
export const fillIn = (text: string, run: '###' | '####' | '***', value: string | number): string =>
  // A function, since "$&" and the like have a special meaning in a replacement text.
  text.replace(run, () => String(value));

/** For modules that expect an object with a translate function. */
export class globalActions {
  t(key: TextKey): string {
    return translate(key);
  }
}

provide({ translate });
