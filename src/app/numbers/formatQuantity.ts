import { formatBelgianNumber } from './belgianNumber';
import { isNumber } from './isNumber';
import type { Amount } from './readAmount';

const UNITS: Record<string, string> = { kg: 'kg', kilogram: 'kg', l: 'l', liter: 'l' };

/** As many decimals as the number has: "1,5". */
export const formatQuantityAmount = (quantity: Amount) =>
  String(Number(quantity)).replace('.', ',');

/** "1,50 kg"; a unit that isn't a weight or volume stays away. Empty for what is no number. */
export function formatQuantityToTwoDecimals(value: unknown, unit?: string | null): string {
  if (!isNumber(value)) return '';
  const shownUnit = UNITS[unit?.trim().toLowerCase() ?? ''];
  const text = formatBelgianNumber(value, { min: 2, max: 2 });
  return shownUnit ? `${text} ${shownUnit}` : text;
}
