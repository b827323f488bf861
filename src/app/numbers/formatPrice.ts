/*
 * Turns an amount, given as a number or text, into Belgian notation in euros or dollars. Both
 * formatters read the amount with readAmount first, then part ways over the minus:
 * formatPriceAmount puts it before the symbol, formatPriceAmountToParts right before the digits.
 * Without currency the first shows up to three decimals, while the second keeps two.
 */
import { formatBelgianNumber, toPieces } from './belgianNumber';
import { readAmount, type Amount } from './readAmount';

export type Price = {
  amount: Amount;
  /** "USD" and "$" mean dollars, anything else euros. */
  currency?: string | null;
  config?: {
    /** Commas in a text amount separate the decimals. */
    commaSeparated?: boolean;
    withoutCurrency?: boolean;
  };
};

const NO_BREAK_SPACE = '\u00a0';
const CENTS = { min: 2, max: 2 };

const symbolOf = (currency: Price['currency']) =>
  currency === 'USD' || currency === '$' ? 'US$' : '€';

/** "€ 1.234,50", below zero "- € 3,50" */
export function formatPriceAmount({ amount, currency, config = {} }: Price): string {
  const value = readAmount(amount, config.commaSeparated);
  // The digits are formatted without their sign, so that the minus can go before the symbol.
  // Negative zero isn't below zero and gets no minus.
  const size = Math.abs(value);
  const text = config.withoutCurrency
    ? formatBelgianNumber(size, { min: 0, max: 3 })
    : `${symbolOf(currency)}${NO_BREAK_SPACE}${formatBelgianNumber(size, CENTS)}`;
  return value < 0 ? `- ${text}` : text;
}

/** For labels that draw the cents smaller: ["€ 1.234,", "50"], without currency ["1.234", "50"]. */
export function formatPriceAmountToParts({
  amount,
  currency,
  config = {},
}: Price): [whole: string, cents: string] {
  const value = readAmount(amount, config.commaSeparated);
  const { sign, integer, fraction } = toPieces(value, CENTS);
  if (config.withoutCurrency) return [`${sign}${integer}`, fraction];
  // No fraction, no comma: the whole part must not end in a separator with nothing behind it.
  const separator = fraction && ',';
  return [`${symbolOf(currency)}${NO_BREAK_SPACE}${sign}${integer}${separator}`, fraction];
}
