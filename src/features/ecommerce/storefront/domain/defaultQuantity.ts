import { OrderUnit } from '@/api/schema/enums';
import type { YeltoBasicProduct } from '@/features/products';

/** What one press adds: a piece, or the usual weight of one in kilograms. */
export function getPektoProductDefaultQuantity({
  orderUnits,
  weightConversionFactor: grams,
}: Pick<YeltoBasicProduct, 'orderUnits' | 'weightConversionFactor'>): number {
  return orderUnits?.[0] === OrderUnit.Weight && grams && grams > 0 ? grams / 1000 : 1;
}
