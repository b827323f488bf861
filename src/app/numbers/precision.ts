import { readAmount, type Amount } from './readAmount';

/** Cuts, never rounds up: 1.239 → 1.23. */
export function truncateToDecimals(value: number, decimals = 2): number {
  const factor = 10 ** decimals;
  // 0.29 × 100 is 28.999999999999996; rounding first takes that noise away.
  return Math.trunc(Number((value * factor).toFixed(decimals))) / factor;
}

/** Never less than the value: 1.231 → 1.24. */
export function raiseToDecimals(value: number, decimals = 2): number {
  const factor = 10 ** decimals;
  return Math.ceil(fixNumberPrecisionErrors(value * factor)) / factor;
}

/** Cuts as well, whatever its name says. A comma in a text separates the decimals. */
export const roundToDecimal = (amount: Amount, decimals = 2) =>
  truncateToDecimals(readAmount(amount, true), decimals);

export const getPricePerUnit = (price?: number | null, quantity?: number | null) =>
  price && quantity ? roundToDecimal(price / quantity) : 0;

/** 0.1 + 0.2 → 0.3 */
export const fixNumberPrecisionErrors = (value: number) => Number(value.toFixed(7));
