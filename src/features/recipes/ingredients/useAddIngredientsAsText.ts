import type { ListSubTypeV2 } from '@/api/schema/enums';
import { useShoppingListItems, useShoppingListItemsActions } from '@/features/lists';

const TRACKING = { list: 'search results' };

type List = { listId?: string; listSubType: ListSubTypeV2 };

/**
 * Puts ingredients on a list as words. What is there already is wanted once more, so nothing can be added before
 * the list is known.
 */
export function useAddIngredientsAsText({ listId, listSubType }: List) {
  const { items } = useShoppingListItems({ listId, listSubType });
  const { createTextListItem, updateListItem } = useShoppingListItemsActions({
    listId,
    listSubType,
  });
  if (!items) return undefined;
  return (ingredients: string[]) => {
    for (const name of ingredients) {
      const item = items.find(({ description }) => description === name);
      if (item?.product) {
        // What was ticked off is needed again, once.
        const quantity = item.completedAt ? 1 : (item.product.quantity ?? 0) + 1;
        updateListItem({ variables: { item, quantity }, tracking: TRACKING });
      } else if (!item) createTextListItem({ variables: { name }, tracking: TRACKING });
    }
  };
}
