import type { Unit } from '@/api/schema';
import { getDefaultUnit, mapUnitToOrderUnit, type StoreProductRecord } from '@/features/products';
import type { ShoppingListItemProduct } from './listTypes';

/**
 * A product as the server sends it, not as tiles show it: the list shows this record, until the server answers with
 * the one that belongs to the list's own store.
 */
export type ListableProduct = Partial<StoreProductRecord> & {
  technicalArticleNumber: string;
  longName: string | null;
};

type Wish = { quantity?: number | null; unit?: Unit | null };

export function toListProduct(
  product: ListableProduct,
  { quantity, unit }: Wish = {},
): ShoppingListItemProduct {
  const unitCode = unit ?? getDefaultUnit(product.orderUnit, product.price?.unit);
  return {
    technicalArticleNumber: product.technicalArticleNumber,
    quantity: quantity ?? 1,
    unitCode,
    orderUnit: mapUnitToOrderUnit(unitCode),
    data: product as ShoppingListItemProduct['data'],
  };
}
