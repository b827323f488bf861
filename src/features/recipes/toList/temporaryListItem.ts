import { createUUID } from '@/app/helpers/createUUID';
import type { ShoppingListItem } from '@/features/lists';
import { mapOrderUnitToUnit } from '@/features/products';
import type { SelectedIngredient, StoreProposal } from '../productize/productizedIngredients';

/** What the list calls it: the product, or the recipe's own words. */
export const getItemName = (
  ingredient: string,
  { selectedProduct }: SelectedIngredient<StoreProposal>,
) => selectedProduct?.product.longName || ingredient;

/** An ingredient as it is to stand on the list. */
export function generateTemporaryShoppingListItem(
  ingredient: string,
  selected: SelectedIngredient<StoreProposal>,
) {
  const { selectedProduct, quantity, orderUnit } = selected;
  return {
    id: createUUID(),
    description: getItemName(ingredient, selected),
    completedAt: null,
    createdAt: new Date().toISOString(),
    updatedAt: null,
    product: {
      technicalArticleNumber: selectedProduct?.product.technicalArticleNumber ?? '',
      quantity,
      unitCode: mapOrderUnitToUnit(orderUnit),
      orderUnit,
      data: null,
    },
  } satisfies ShoppingListItem;
}
