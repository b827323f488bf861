export const SPACE_CHAR = ' ';

/** Phone numbers are saved in this form. */
export const stripAllNonNumericCharacters = (text: string) => text.replace(/[^0-9]/g, '');

export const removeSpacesFromString = (text: string) => text.replace(/\s/g, '');

export const getAlphaNumericString = (text: string) => text.replace(/[^a-zA-Z0-9]/g, '');

/** Decodes decimal references ("&#39;") as the server writes them; every other reference stays. */
export const parseAscii = (text: string) =>
  text.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(Number(code)));
