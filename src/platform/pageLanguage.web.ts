/** Tells screen readers how to pronounce the page, and browsers not to offer a translation. */
export const setPageLanguage = (language: string): void => {
  document.documentElement.lang = language;
};
