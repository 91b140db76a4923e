import {
  arabicOf,
  ENGLISH,
  type LanguageAlias,
  type LanguageId,
  languages,
  STANDARD_ARABIC,
} from '../../i18n/languages';
import { device } from '../../platform/device';
import { runtime } from '../../runtime/values';
import { getAppState } from './access';
import { getUserInfo } from './user';

/** What every request tells the server, and other services by it. What is shown asks `isEnglish`. */
export const getAppLang = () => getAppState().appLang;
export const isArabicLang = (): boolean => !['en', 'us'].includes(getAppLang() ?? '');

const idOf = (alias?: string): LanguageId | undefined => languages.find((row) => row.alias === alias)?.id;

/** The id that picks the dictionary. */
export function getSelectedLanguage(): LanguageId {
  const chosen = getAppState().selectedLanguage || runtime.selectedLanguage;
  return (
    languages.find((row) => row.id === chosen)?.id ?? idOf(getUserInfo().lang) ?? arabicOf(device.country)
  );
}

/** The language in which texts and figures stand. */
export const isEnglish = (): boolean => getSelectedLanguage() === ENGLISH;
export const isStandardArabic = (): boolean => getSelectedLanguage() === STANDARD_ARABIC;

export const getSelectedLanguageName = (): LanguageAlias =>
  languages.find((row) => row.id === getSelectedLanguage())?.alias ?? 'eg';

export const isAlreadySelectedLang = () => getAppState().alreadySelectedLanguage;
export const userChangedLang = () => getAppState().userChangedLang;
