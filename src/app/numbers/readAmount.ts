/** A number, or a text that begins with one. */
export type Amount = number | string;

/** "12,5" is 12.5 where commas separate decimals, else 12. NaN when the text begins with no number. */
export const readAmount = (amount: Amount, commaSeparated = false) =>
  Number.parseFloat(commaSeparated ? String(amount).replaceAll(',', '.') : String(amount));
