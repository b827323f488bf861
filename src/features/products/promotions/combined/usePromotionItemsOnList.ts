import { useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { getUncheckedItems, useDkmListId, useShoppingListItems } from '@/features/lists';
import { mapItemsForPromotion } from './mapItemsForPromotion';

/** What the customer still has to buy of a promotion's products. */
export function usePromotionItemsOnList(productIds: readonly string[]) {
  const { data: listId } = useDkmListId();
  // With its kind the list comes with the prices of the customer's store.
  const { items } = useShoppingListItems({ listId, listSubType: ListSubType.Dkm });
  return useMemo(
    () =>
      mapItemsForPromotion(
        getUncheckedItems(items).filter(
          ({ product }) =>
            product?.quantity &&
            product.technicalArticleNumber &&
            productIds.includes(product.technicalArticleNumber),
        ),
      ),
    [items, productIds],
  );
}
