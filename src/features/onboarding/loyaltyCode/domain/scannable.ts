/** Beyond this the squares are too small for a till, and soon there is no such code at all. */
const LONGEST_TEXT = 600;

export const isScannable = (text: string | null | undefined): text is string =>
  Boolean(text) && text!.length <= LONGEST_TEXT;
