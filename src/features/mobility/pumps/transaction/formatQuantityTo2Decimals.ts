import { formatQuantityToTwoDecimals } from '@/app/numbers/formatQuantity';

/** "42.000l" → "42,00 l". What doesn't begin with a number stays as the server has written it. */
export function formatQuantityTo2Decimals(quantity: string | null | undefined): string {
  const [, amount, unit] = /^\s*(\d+(?:[.,]\d+)?)\s*([a-z]*)/i.exec(quantity ?? '') ?? [];
  if (!amount) return quantity ?? '';
  return formatQuantityToTwoDecimals(Number(amount.replace(',', '.')), unit);
}
