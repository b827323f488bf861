/*
 * Collects what sortShoppingListItems needs besides the items, namely categories, store name and
 * translation, and memoises the result. A new items array on each render would defeat the memo, so
 * callers should keep its identity.
 */
import { useMemo } from 'react';
import { ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { ProductCategoryType, useProductCategories } from '@/features/search';
import { useDKMPreferredStore, useRiloPreferredStore } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { ShoppingListItem } from '../domain/listTypes';
import { sortShoppingListItems } from './sortShoppingListItems';

type List = {
  items: readonly ShoppingListItem[];
  sortOption: SortOption;
  listSubType?: ListSubTypeV2;
};

/** The sections of a list, with what they need to know of the shop. */
export function useSortedShoppingListItems({
  items,
  sortOption,
  listSubType = ListSubTypeV2.Transversal,
}: List) {
  const { t } = useTranslation();
  // Categories are requested only when the list is sorted by them. Every sub type but Dkm uses the
  // transversal ones.
  const { rootCategories, isLoading } = useProductCategories({
    type:
      listSubType === ListSubTypeV2.Dkm ? ProductCategoryType.Dkm : ProductCategoryType.Transversal,
    enabled: sortOption === SortOption.Category,
  });
  // Both hooks run each time, because hooks can't be called conditionally.
  const { preferredStoreName: dkm } = useDKMPreferredStore();
  const { preferredStoreName: rilo } = useRiloPreferredStore();
  // A transversal list gets the dkm name here as well, but the sorter ignores it.
  const preferredStoreName = listSubType === ListSubTypeV2.Rilo ? rilo : dkm;
  return useMemo(
    () =>
      sortShoppingListItems({
        items,
        isLoading,
        sortOption,
        listSubType,
        rootCategories,
        preferredStoreName,
        t,
      }),
    [items, isLoading, sortOption, listSubType, rootCategories, preferredStoreName, t],
  );
}
