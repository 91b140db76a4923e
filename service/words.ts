/** A text in English and Arabic; where the Arabic is Egyptian, Standard Arabic follows. */
export type Words = readonly [english: string, arabic: string, standard?: string];

export type Language = 'en' | 'ar' | 'standard';

export function say([english, arabic, standard = arabic]: Words, language: Language): string {
  if (language === 'en') return english;
  return language === 'standard' ? standard : arabic;
}
