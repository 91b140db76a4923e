/** A text in English and Arabic. */
export type Words = readonly [english: string, arabic: string];

export type Language = 'en' | 'ar';

export const say = (words: Words, language: Language): string => words[language === 'en' ? 0 : 1];
