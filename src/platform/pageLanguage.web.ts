/** What a screen reader pronounces the page by. */
export const setPageLanguage = (language: string): void => {
  document.documentElement.lang = language;
};
