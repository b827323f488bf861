import { useEffect, type RefObject } from 'react';
import {
  useScrollToIndexOnKeyboardShown,
  type IndexedList,
} from '@/ui/keyboard/useScrollToIndexOnKeyboardShown';
import {
  useShoppingListsActiveItemActions,
  useShoppingListsActiveItemScrollIndex,
} from './activeItem';

/** Keeps the row that is being edited above the keyboard. A part of its own, so that the list isn't drawn again for it. */
export function ShoppingListScrollToActiveItemIndex({
  listRef,
}: {
  listRef: RefObject<IndexedList | null>;
}) {
  const { resetActiveItemId, resetActiveItemScrollIndex } = useShoppingListsActiveItemActions();
  useScrollToIndexOnKeyboardShown(listRef, useShoppingListsActiveItemScrollIndex() ?? undefined);
  // Who leaves the list with an open sheet finds it closed when they are back.
  useEffect(
    () => () => {
      resetActiveItemId();
      resetActiveItemScrollIndex();
    },
    [resetActiveItemId, resetActiveItemScrollIndex],
  );
  return null;
}
