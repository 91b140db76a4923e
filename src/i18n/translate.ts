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

/** The dictionary of the chosen language, asked for anew each time: a new choice counts at once. */
export const languageSelector = () => getLanguageDictionary(NAMES[getSelectedLanguage()]);

/**
 * Settles once the texts of a language are there: on phones at once, in a browser they may have to travel.
 * Wait for it before the first screen, and before switching to another language while screens show.
 */
export const loadLanguage = (id: LanguageId = getSelectedLanguage()): Promise<void> =>
  loadDictionary(NAMES[id]);

/**
 * The text of a key in the chosen language; with `gendered` the form for the user's gender, if there is one.
 * A missing text is empty. What can't be a key comes back as it is, so names and titles may pass through.
 */
export const translate: Translate = (key: string, gendered = false): string => {
  if (typeof key !== 'string' || !key.includes('.') || !root.state.appState) return key;
  const texts = languageSelector();
  if (!texts) return key;
  const form = `${key}.${getUserGender()}`;
  return texts[gendered && form in texts ? form : key] ?? '';
};

/** Writes a value into a text, in place of the first run of placeholder signs such as "###". */
export const fillIn = (text: string, run: '###' | '####' | '***', value: string | number): string =>
  // A function, since "$&" and the like in a plain replacement would be read as commands.
  text.replace(run, () => String(value));

/** The same look-up for modules that hold a translator object. */
export class globalActions {
  t(key: TextKey): string {
    return translate(key);
  }
}

provide({ translate });
