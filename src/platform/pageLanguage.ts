/** Screen readers of phones follow the language of the app by themselves. */
export const setPageLanguage = (_language: string): void => {};
