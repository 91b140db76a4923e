import type { LanguageAlias, LanguageId } from '../store/types';

export interface Language {
  id: LanguageId;
  alias: LanguageAlias;
  title: string;
  type: string;
  /** The key of its flag among the pictures. */
  icon: string;
}

export const languages: Language[] = [
  { id: 1, alias: 'ar', title: 'عربية فصحى', type: 'Formal', icon: 'saudi' },
  { id: 2, alias: 'eg', title: 'عامية مصرية', type: 'Egyptian', icon: 'egypt' },
  { id: 3, alias: 'en', title: 'English', type: 'English', icon: 'english' },
];
