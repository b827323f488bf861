import type { GetShoppingListQuery, ListSubTypeV2 } from '@/api/schema';
import { type Answer, toAnswer } from '@/app/cache/answer';
import { nameData } from '@/app/cache/nameData';
import {
  selectIsListOwner,
  selectIsListShared,
  selectListName,
  selectListSubType,
  selectShoppingList,
  selectShoppingListItem,
  selectShoppingListItems,
  selectShoppingListWithoutItems,
  selectTextListItemByDescription,
} from '../domain/listSelectors';
import type { ShoppingListItem } from '../domain/listTypes';
import { useShoppingListQuery } from './useShoppingListQuery';

type List = { listId?: string | null };
type ListOfKind = List & { listSubType?: ListSubTypeV2 | null };

/** A hook for something that is the same in every store, and `fallback` until it is known. */
const select =
  <Name extends string, Selected, Fallback = undefined>(
    name: Name,
    choose: (answer: GetShoppingListQuery) => Selected,
    fallback?: Fallback,
  ) =>
  ({ listId }: List) =>
    nameData(useShoppingListQuery({ listId, select: choose }), name, fallback);

export const useShoppingList = select('shoppingList', selectShoppingList);
export const useShoppingListWithoutItems = select('shoppingList', selectShoppingListWithoutItems);
export const useIsShoppingListShared = select('isShared', selectIsListShared, false);
export const useIsShoppingListOwner = select('isOwner', selectIsListOwner, false);
export const useShoppingListSubType = select('listSubType', selectListSubType);
export const useShoppingListName = select('name', selectListName);

export const useShoppingListItems = (list: ListOfKind) =>
  nameData(useShoppingListQuery({ ...list, select: selectShoppingListItems }), 'items');

/** The item of a product. Its reader is drawn again for that item only. */
export function useShoppingListItem({
  technicalArticleNumber,
  ...list
}: ListOfKind & { technicalArticleNumber?: string | null }): Answer<ShoppingListItem> {
  const find = selectShoppingListItem(technicalArticleNumber);
  return toAnswer(useShoppingListQuery({ ...list, select: (answer) => find(answer) ?? null }));
}

/** The item that says the same in the customer's own words. */
export const useShoppingListTextItem = ({
  description,
  listId,
}: List & { description?: string | null }) =>
  nameData(
    useShoppingListQuery({ listId, select: selectTextListItemByDescription(description) }),
    'textListItem',
  );
