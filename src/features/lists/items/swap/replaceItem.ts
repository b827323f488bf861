import { Unit } from '@/api/schema/enums';
import { mapOrderUnitToUnit, mapUnitToOrderUnit } from '@/features/products';
import { type ListableProduct, toListProduct } from '../../domain/listableProduct';
import type { ShoppingListItem } from '../../domain/listTypes';

/** A product in the place of something else: what the customer wanted of that one still holds. */
export function replaceItem(item: ShoppingListItem, product: ListableProduct): ShoppingListItem {
  const unit = item.product?.unitCode ?? product.orderUnit ?? Unit.Piece;
  return {
    ...item,
    completedAt: null,
    description: product.longName ?? item.description,
    product: toListProduct(product, {
      quantity: item.product?.quantity || 1,
      unit: mapOrderUnitToUnit(mapUnitToOrderUnit(unit)),
    }),
  };
}
