import type { ListSubTypeV2 } from '@/api/schema';
import { useShoppingListItemsActions } from '../../actions/useShoppingListItemsActions';
import type { ListItemTracking } from '../../analytics/trackListItemEvents';
import { useShoppingListTextItem } from '../../data/shoppingList';

type Text = {
  /** Nothing while it is a product that the customer wants on a list. */
  text?: string;
  listId?: string;
  listSubType: ListSubTypeV2;
  tracking?: ListItemTracking;
};

/** Puts the customer's own words on a list, once: what is there already only loses its tick. */
export function useAddText({ text, listId, listSubType, tracking }: Text) {
  const { textListItem } = useShoppingListTextItem({
    description: text,
    listId: text === undefined ? undefined : listId,
  });
  const { createTextListItem, uncheckListItem } = useShoppingListItemsActions({
    listId,
    listSubType,
  });
  return (name: string) => {
    if (textListItem)
      uncheckListItem({ variables: { item: textListItem, isSwipeAction: false }, tracking });
    else createTextListItem({ variables: { name }, tracking });
  };
}
