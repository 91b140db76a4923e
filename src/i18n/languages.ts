/**
 * Defines the ids and details of the three languages, and picks the kind of Arabic a country
 * starts with.
 */
export const STANDARD_ARABIC = 1;
export const EGYPTIAN = 2;
export const ENGLISH = 3;

/**
 * Built from the constants, so only 1, 2 and 3 are accepted.
 */
export type LanguageId = typeof STANDARD_ARABIC | typeof EGYPTIAN | typeof ENGLISH;
export type LanguageAlias = 'ar' | 'eg' | 'en';

export interface Language {
  id: LanguageId;
  alias: LanguageAlias;
  title: string;
  type: string;
  /** The key of the flag's picture. */
  icon: string;
}

export const languages: Language[] = [
  { id: STANDARD_ARABIC, alias: 'ar', title: 'عربية فصحى', type: 'Formal', icon: 'saudi' },
  { id: EGYPTIAN, alias: 'eg', title: 'عامية مصرية', type: 'Egyptian', icon: 'egypt' },
  { id: ENGLISH, alias: 'en', title: 'English', type: 'English', icon: 'english' },
];

/**
 * Compared exactly, so codes must be in capitals; others, or no country, give Egyptian.
 */
const STANDARD_ARABIC_COUNTRIES = ['SA', 'QA', 'KW', 'AE', 'BH'];

/** The kind of Arabic that is the default in a country. */
export const arabicOf = (country = ''): LanguageId =>
  STANDARD_ARABIC_COUNTRIES.includes(country) ? STANDARD_ARABIC : EGYPTIAN;
