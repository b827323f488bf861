/** Takes away what people type between the digits. A "+" stays, and makes the number invalid. */
export const trim = (text: string) => text.replace(/[-/.()\s]/g, '');

const OTHER_COUNTRY = /^(?!32|33)\d{6,15}$/;
const MOBILE = [/^320?4\d{8}$/, /^330?[67]\d{8}$/, OTHER_COUNTRY];
const LANDLINE = [/^320?\d{8}$/, /^330?[1-59]\d{8}$/, OTHER_COUNTRY];

/** For a calling code without "+", directly followed by the number: "32 0470 12 34 56". */
export const isValidMobilePhoneNumber = (text: string) => matchesAny(text, MOBILE);
export const isValidLandlinePhoneNumber = (text: string) => matchesAny(text, LANDLINE);
export const isValidPhoneNumber = (text: string) =>
  isValidMobilePhoneNumber(text) || isValidLandlinePhoneNumber(text);

const matchesAny = (text: string, forms: RegExp[]) => forms.some((form) => form.test(trim(text)));
