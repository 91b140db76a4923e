/** A phone's screen reader tells the languages apart itself. */
export const setPageLanguage = (_language: string): void => undefined;
