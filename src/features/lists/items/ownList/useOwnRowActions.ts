/*
 * Extends the row actions common to lists with the one that is particular here: opening an item.
 * Toggling, removing, changing amounts and editing come unchanged from useRowActions. The memo
 * keeps the result the same object while its dependencies stay the same, which the memoized rows
 * rely on.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { DkmTransversalYeltoBasicProduct } from '@/features/products';
import type { ShoppingListItem } from '../../domain/listTypes';
import type { ListRef } from '../body/ShoppingList';
import { useRowActions } from '../row/useRowActions';

type List = { listId: string; listRef: ListRef };

/** What can be done in the rows of the customer's own lists. */
export function useOwnRowActions({ listId, listRef }: List) {
  const actions = useRowActions({
    listId,
    listRef,
    listSubType: ListSubTypeV2.Transversal,
    trackedName: 'shopping list',
  });
  const navigation = useNavigation();
  return useMemo(
    () => ({
      ...actions,
      /** The customer's own words lead to the products that could be meant. */
      open(item: ShoppingListItem) {
        // An item without a product falls back to an empty object, so both values are undefined
        // and the swap screen opens.
        const { technicalArticleNumber, data } = item.product ?? {};
        if (!technicalArticleNumber) {
          navigation.navigate('DKM_PRODUCT_SWAP_SCREEN', {
            item,
            listId,
            themeName: 'yelto',
            showAvailabilityChannels: true,
          });
          return;
        }
        // Name and number stand after the spread and win over what it brings. With a number but no
        // data the spread adds nothing, and the item's description serves as the name.
        navigation.navigate('TRANSVERSAL_PRODUCT_DETAIL_SCREEN', {
          product: {
            ...(data && DkmTransversalYeltoBasicProduct.fromProductItem(data)),
            name: data?.longName ?? item.description,
            technicalArticleNumber,
          },
          listId,
        });
      },
    }),
    [actions, listId, navigation],
  );
}

export type OwnRowActions = ReturnType<typeof useOwnRowActions>;
