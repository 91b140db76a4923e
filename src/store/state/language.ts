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

/** Sent with every request. For what the user sees, ask `isEnglish`. */
export const getAppLang = () => getAppState().appLang;
export const isArabicLang = (): boolean => !['en', 'us'].includes(getAppLang() ?? '');

const idOf = (alias?: string): LanguageId | undefined => languages.find((row) => row.alias === alias)?.id;

export function getSelectedLanguage(): LanguageId {
  const chosen = getAppState().selectedLanguage || runtime.selectedLanguage;
  return (
    languages.find((row) => row.id === chosen)?.id ?? idOf(getUserInfo().lang) ?? arabicOf(device.country)
  );
}

/** The language of texts and figures. */
export const isEnglish = (): boolean => getSelectedLanguage() === ENGLISH;
export const isStandardArabic = (): boolean => getSelectedLanguage() === STANDARD_ARABIC;

export const getSelectedLanguageName = (): LanguageAlias =>
  languages.find((row) => row.id === getSelectedLanguage())?.alias ?? 'eg';

export const isAlreadySelectedLang = () => getAppState().alreadySelectedLanguage;
export const userChangedLang = () => getAppState().userChangedLang;
