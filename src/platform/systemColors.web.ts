/** A browser follows the colours that the page declares. */
export const allowDarkSystemColors = (_isAllowed: boolean): void => {};
