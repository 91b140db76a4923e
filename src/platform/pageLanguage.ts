/** Not needed on phones, whose screen readers recognise the language themselves. */
export const setPageLanguage = (_language: string): void => undefined;
