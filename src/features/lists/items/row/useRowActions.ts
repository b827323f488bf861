import { useMemo } from 'react';
import type { ListSubTypeV2, OrderUnit } from '@/api/schema';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useFavoriteActions } from '@/features/favorites';
import { type ChangeMethod, mapOrderUnitToUnit } from '@/features/products';
import { useShoppingListItemsActions } from '../../actions/useShoppingListItemsActions';
import type { ShoppingListItem } from '../../domain/listTypes';
import { useShoppingListsActiveItemActions } from '../../state/activeItem';
import { isItemRow } from '../body/listRows';
import type { ListRef } from '../body/ShoppingList';
import { passFocusOn } from './passFocusOn';
import { prepareLayoutAnimation } from './prepareLayoutAnimation';
import { revealRow } from './revealRow';

type Item = ShoppingListItem;

type List = {
  listId: string;
  listSubType: ListSubTypeV2;
  listRef: ListRef;
  /** What the list is called where presses are counted. */
  trackedName: string;
};

/** What can be done in the rows of a list: the same for all rows for good, so that none is drawn again for it. */
export function useRowActions({ listRef, trackedName, ...list }: List) {
  const { toggleListItemCompletionStatus, deleteListItem, updateListItem } =
    useShoppingListItemsActions(list);
  const editor = useShoppingListsActiveItemActions();
  const toggleFavorite = useLatestCallback(useFavoriteActions().handleToggleFavoriteProduct);

  return useMemo(() => {
    const tracking = { list: trackedName };
    return {
      toggle(item: Item, isSwipeAction: boolean) {
        passFocusOn(findNeighbour(listRef, item));
        toggleListItemCompletionStatus({ variables: { item, isSwipeAction }, tracking });
        prepareLayoutAnimation(listRef);
      },
      remove(item: Item, isSwipeAction: boolean) {
        passFocusOn(findNeighbour(listRef, item));
        deleteListItem({ variables: { item, isSwipeAction }, tracking });
        prepareLayoutAnimation(listRef);
      },
      changeAmount(item: Item, quantity: number, orderUnit: OrderUnit, method: ChangeMethod) {
        updateListItem({
          variables: { item, quantity, unit: mapOrderUnitToUnit(orderUnit) },
          tracking: { ...tracking, list_method: method },
        });
      },
      edit(item: Item) {
        editor.setActiveItemId(item.id);
        editor.setActiveItemScrollIndex(findPlace(listRef, item));
      },
      /** An open sheet can need more room than its row had. */
      reveal: (item: Item) => revealRow(listRef, findPlace(listRef, item)),
      stopEditing() {
        editor.resetActiveItemId();
        editor.resetActiveItemScrollIndex();
      },
      toggleFavorite({ product }: Item, isFavorite: boolean) {
        if (product?.data) toggleFavorite({ isFavorite, product: product.data });
      },
    };
  }, [
    deleteListItem,
    editor,
    listRef,
    toggleFavorite,
    toggleListItemCompletionStatus,
    trackedName,
    updateListItem,
  ]);
}

export type RowActions = ReturnType<typeof useRowActions>;

/** A row doesn't know where it stands: each tick moves those below it, and none of them is drawn again for that. */
export const findPlace = ({ current }: ListRef, { id }: Item) =>
  current?.props.data?.findIndex((row) => isItemRow(row) && row.id === id) ?? -1;

/** The item below, or above the last one. */
function findNeighbour({ current }: ListRef, { id }: Item) {
  const items = current?.props.data?.filter(isItemRow) ?? [];
  const place = items.findIndex((item) => item.id === id);
  return items[place + 1] ?? items[place - 1];
}
