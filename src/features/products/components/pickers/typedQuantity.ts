/** What a quantity field makes of the customer's typing. Only weights have decimals; a point separates them. */
export function formatAmountPickerValue(text: string, isWeight: boolean): string {
  const [whole = '', ...decimals] = text
    .replace(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  const separator = isWeight && decimals.length > 0 ? '.' : '';
  return whole + separator + decimals.join('');
}

/** An empty field means none; a separator alone is no number yet. */
export function readTypedQuantity(text: string): number | undefined {
  const quantity = Number(text);
  return Number.isNaN(quantity) ? undefined : toOneDecimal(quantity);
}

/** A tenth of a kilogram, or one of anything else; never below none. */
export const stepQuantity = (text: string, direction: 1 | -1, isWeight: boolean): number =>
  Math.max(0, toOneDecimal((readTypedQuantity(text) ?? 0) + direction * (isWeight ? 0.1 : 1)));

const toOneDecimal = (quantity: number) => Math.round(quantity * 10) / 10;
