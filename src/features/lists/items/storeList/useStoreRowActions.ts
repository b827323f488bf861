/*
 * Adds to the general row actions those that open a screen over the list: the product's page, a
 * swap and a promotion. All three go through openOverList, which finds the right tab. The result
 * is memoised because each row gets it as a prop, and a new object would make the memoised rows
 * render again.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { DkmTransversalYeltoBasicProduct, trackDKMProductClickEvent } from '@/features/products';
import { getPageName } from '@/navigation/pageName';
import type { ShoppingListItem } from '../../domain/listTypes';
import type { ListRef } from '../body/ShoppingList';
import { findPlace, useRowActions } from '../row/useRowActions';
import type { ListBrand } from './listBrands';
import { openOverList } from './openOverList';

type List = { listId: string; listRef: ListRef; brand: ListBrand };

/** What can be done in the rows of a store's list. */
export function useStoreRowActions({ listId, listRef, brand }: List) {
  const { subType, trackedName, productScreen } = brand;
  const actions = useRowActions({ listId, listRef, listSubType: subType, trackedName });
  const navigation = useNavigation();
  return useMemo(
    () => ({
      ...actions,
      open(item: ShoppingListItem) {
        const { data } = item.product ?? {};
        // Without data there is nothing to fill the page with, so the press is neither tracked nor
        // followed.
        if (!item.product || !data) return;
        // A place of 0 is tracked as position 1.
        const position = findPlace(listRef, item) + 1;
        trackDKMProductClickEvent({ product: item.product, position, list: trackedName });
        openOverList(navigation, productScreen, {
          product: DkmTransversalYeltoBasicProduct.fromProductItem(data),
          trackingName: getPageName(productScreen, data.name),
        });
      },
      /** Something else in its place. */
      swap: (item: ShoppingListItem) =>
        openOverList(navigation, 'DKM_PRODUCT_SWAP_SCREEN', {
          item,
          listId,
          listSubType: subType,
        }),
      openPromotion: (promotionId: string) =>
        openOverList(navigation, 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', { promotionId }),
    }),
    [actions, listId, listRef, navigation, productScreen, subType, trackedName],
  );
}

/**
 * Derived from the hook, so an action added there reaches the rows' props without a second
 * declaration.
 */
export type StoreRowActions = ReturnType<typeof useStoreRowActions>;
