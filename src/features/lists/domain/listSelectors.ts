import type { GetShoppingListQuery } from '@/api/schema';
import type { ShoppingList } from './listTypes';

const withFlags = <List extends Omit<ShoppingList, 'items'>>(list: List) => {
  const total = list.totalItems ?? 0;
  const unchecked = list.totalUncheckedItems ?? 0;
  return {
    ...list,
    hasCheckedItems: unchecked < total,
    hasUncheckedItems: unchecked > 0,
    hasItems: total > 0,
    allItemsCheckedOff: unchecked === 0 && total > 0,
  };
};

export const selectShoppingList = ({ list }: GetShoppingListQuery) =>
  list ? withFlags(list) : undefined;

export function selectShoppingListWithoutItems({ list }: GetShoppingListQuery) {
  if (!list) return undefined;
  const { items: _items, ...summary } = list;
  return withFlags(summary);
}

export const selectShoppingListItems = ({ list }: GetShoppingListQuery) => list?.items ?? undefined;

export const selectShoppingListItem =
  (technicalArticleNumber?: string | null) =>
  ({ list }: GetShoppingListQuery) =>
    technicalArticleNumber
      ? list?.items?.find(
          ({ product }) => product?.technicalArticleNumber === technicalArticleNumber,
        )
      : undefined;

const toComparable = (text: string) => text.trim().toLowerCase();

/** A product of the same name is something else. */
export const selectTextListItemByDescription =
  (description?: string | null) =>
  ({ list }: GetShoppingListQuery) =>
    description
      ? list?.items?.find(
          (item) =>
            item.product?.technicalArticleNumber === '' &&
            toComparable(item.description) === toComparable(description),
        )
      : undefined;

export const selectIsListShared = ({ list }: GetShoppingListQuery) => list?.isShared ?? false;
export const selectIsListOwner = ({ list }: GetShoppingListQuery) => list?.isOwner ?? false;
export const selectListSubType = ({ list }: GetShoppingListQuery) => list?.subType;
export const selectListName = ({ list }: GetShoppingListQuery) => list?.name;
