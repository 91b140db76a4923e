import { languages } from '../../i18n/languages';
import { device } from '../../platform/device';
import { runtime } from '../../runtime/values';
import type { LanguageAlias, LanguageId } from '../types';
import { getAppState } from './access';
import { getUserInfo } from './user';

/** Regions whose people read Standard Arabic by default. */
const STANDARD_ARABIC_REGIONS = ['SA', 'QA', 'KW', 'AE', 'BH'];
const EGYPTIAN: LanguageId = 2;

/** What every request tells the server. */
export const getAppLang = () => getAppState().appLang;
export const isArabicLang = (): boolean => !['en', 'us'].includes(getAppLang() ?? '');

const idOf = (alias?: string): LanguageId | undefined => languages.find((row) => row.alias === alias)?.id;

/** The id that picks the dictionary. */
export function getSelectedLanguage(): LanguageId {
  const chosen = getAppState().selectedLanguage || runtime.selectedLanguage;
  const known = languages.find((row) => row.id === chosen)?.id ?? idOf(getUserInfo().lang);
  if (known) return known;
  return STANDARD_ARABIC_REGIONS.includes(device.country) ? 1 : EGYPTIAN;
}

export const getSelectedLanguageName = (): LanguageAlias =>
  languages.find((row) => row.id === getSelectedLanguage())?.alias ?? 'eg';

export const isAlreadySelectedLang = () => getAppState().alreadySelectedLanguage;
export const userChangedLang = () => getAppState().userChangedLang;
