import { measure, type Product, round } from './products.ts';

const WEIGHED = /^([\d.,]+) (kg|g|l|cl|ml) /i;

/** As many packs, or as heavy pieces, as the recipe's weight or volume asks for; of what it counts, the usual ones. */
export function enoughOf(product: Product, line: string) {
  const [, amount, unit] = WEIGHED.exec(line) ?? [];
  const needed =
    amount && Number(amount.replace(',', '.')) * IN_KILOS_OR_LITRES[unit!.toLowerCase()]!;
  const { pieceWeight } = product;
  if (pieceWeight) {
    const pieces = needed ? Math.ceil(needed / pieceWeight) : 2;
    return { quantity: round(pieces * pieceWeight), unit: 'Weight' };
  }
  const content = measure(product);
  const isComparable = needed && content.unit !== 'Piece';
  return { quantity: isComparable ? Math.ceil(needed / content.quantity) : 1, unit: 'Piece' };
}

const IN_KILOS_OR_LITRES: Record<string, number> = { kg: 1, g: 0.001, l: 1, cl: 0.01, ml: 0.001 };
