import { ENGLISH } from '../i18n/languages';
import { direction } from '../platform/direction';

/** The first and the last word of a name. */
export function parseName(name?: string | null): { firstName: string; lastName: string } {
  if (name != null && typeof name !== 'string') return { firstName: name, lastName: '' };
  const words = (name ?? '').split(' ');
  return { firstName: words[0], lastName: words.length > 1 ? words[words.length - 1] : '' };
}

/** The positions before each white space. The Mongolian vowel separator counts as one, though `\s` leaves it out. */
const WORD_STARTS = /(?=[\s\u180e])/;

export function truncate(text: string, count: number): string {
  const words = text.split(WORD_STARTS);
  return words.length > count ? `${words.slice(0, count).join('')}…` : text;
}

/** For pictures and pages that exist once in Arabic and once in English. */
export const getLang = (): 'ar' | 'en' => (direction.isRightToLeft() ? 'ar' : 'en');
export const getLangFromId = (id: number): 'ar' | 'en' => (id === ENGLISH ? 'en' : 'ar');
