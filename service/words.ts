/** A text in English and Arabic. `standard`, in Standard Arabic, is only given if `arabic` is Egyptian. */
export type Words = readonly [english: string, arabic: string, standard?: string];

export type Language = 'en' | 'ar' | 'standard';

export function say([english, arabic, standard = arabic]: Words, language: Language): string {
  if (language === 'en') return english;
  return language === 'standard' ? standard : arabic;
}
