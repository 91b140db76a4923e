/** Screen readers choose the pronunciation by this. */
export const setPageLanguage = (language: string): void => {
  document.documentElement.lang = language;
};
