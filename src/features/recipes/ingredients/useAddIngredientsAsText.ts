import { ListSubTypeV2 } from '@/api/schema/enums';
import {
  MAX_AMOUNT_SHOPPINGLIST_ITEMS,
  useShoppingListItems,
  useShoppingListItemsActions,
} from '@/features/lists';

const TRACKING = { list: 'search results' };
const listSubType = ListSubTypeV2.Transversal;

/**
 * Puts ingredients on one of the customer's own lists as words. What is there already is wanted once more, so
 * nothing can be added before the list is known.
 */
export function useAddIngredientsAsText(listId: string) {
  const { items, isError } = useShoppingListItems({ listId, listSubType });
  const { createTextListItem, toggleListItemCompletionStatus, updateListItem } =
    useShoppingListItemsActions({ listId, listSubType });
  if (!items) return { addAsText: undefined, isError };

  /** False when there isn't room for all of them: then none is added. */
  function addAsText(ingredients: string[]): boolean {
    const wanted = ingredients.map((name) => ({
      name,
      item: items!.find(({ description }) => description === name),
    }));
    const missing = wanted.filter(({ item }) => !item);
    if (items!.length + missing.length > MAX_AMOUNT_SHOPPINGLIST_ITEMS) return false;

    // Each comes first on the list, so that they stand there as in the recipe.
    for (const { name, item } of wanted.toReversed()) {
      if (!item) createTextListItem({ variables: { name }, tracking: TRACKING, isOneOfMany: true });
      else if (item.completedAt)
        toggleListItemCompletionStatus({ variables: { item }, tracking: TRACKING });
      else
        updateListItem({
          variables: { item, quantity: (item.product?.quantity ?? 0) + 1 },
          tracking: TRACKING,
        });
    }
    return true;
  }
  return { addAsText, isError };
}
