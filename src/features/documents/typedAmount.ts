import { formatBelgianNumber } from '@/app/numbers/belgianNumber';
import { roundToDecimal } from '@/app/numbers/precision';

/** "1.299" and "1.299,50", as the app writes them itself: no price has three decimals after a point. */
const WITH_THOUSANDS = /^-?[1-9]\d{0,2}(\.\d{3})+(,\d*)?$/;
/** The same by a foreign keyboard or habit. Nobody types tenths of a cent. */
const WITH_COMMA_FOR_THOUSANDS = /^(-?[1-9]\d{0,2}),(\d{3})$/;
const PLAIN = /^-?(\d+([.,]\d*)?|[.,]\d+)$/;

/** What was typed as an amount, cut to cents. What comes back is below zero. NaN when it is no amount. */
export function readTypedAmount(typed: string | number): number {
  const text = String(typed).trim().replace(WITH_COMMA_FOR_THOUSANDS, '$1.$2');
  if (WITH_THOUSANDS.test(text)) return roundToDecimal(text.replaceAll('.', ''));
  return PLAIN.test(text) ? roundToDecimal(text) : NaN;
}

/** A known amount, to be typed over: "1.299,50". */
export const writeTypedAmount = (amount: number | null | undefined) =>
  amount ? formatBelgianNumber(amount, { min: 2, max: 2 }) : '';
