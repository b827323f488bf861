import { readCount } from './ingredients.ts';
import { measure, type Product, round } from './products.ts';

const WEIGHED = /^([\d.,]+) (kg|g|l|cl|ml) /i;

/** As many packs, or as heavy pieces, as the recipe asks for. One pack where that can't be compared. */
export function enoughOf(product: Product, line: string) {
  const [, amount, unit] = WEIGHED.exec(line) ?? [];
  const needed =
    amount && Number(amount.replace(',', '.')) * IN_KILOS_OR_LITRES[unit!.toLowerCase()]!;
  const count = needed ? undefined : readCount(line);
  const { pieceWeight } = product;
  if (pieceWeight) {
    const pieces = Math.ceil(needed ? needed / pieceWeight : (count ?? 1));
    return { quantity: round(pieces * pieceWeight), unit: 'Weight' };
  }
  const content = measure(product);
  const comparable = content.unit === 'Piece' ? count : needed;
  return { quantity: comparable ? Math.ceil(comparable / content.quantity) : 1, unit: 'Piece' };
}

const IN_KILOS_OR_LITRES: Record<string, number> = { kg: 1, g: 0.001, l: 1, cl: 0.01, ml: 0.001 };
