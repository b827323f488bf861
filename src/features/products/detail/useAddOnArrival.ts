import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ListSubTypeV2 as ListSubType } from '@/api/schema';
import {
  useShoppingListItem,
  useShoppingListItemsActions,
  type ListableProduct,
} from '@/features/lists';
import { DETAIL_TRACKING } from './detailTracking';

type AddOnArrival = {
  product: ListableProduct;
  listId?: string | null;
  listSubType: ListSubType;
};

/**
 * Puts the product on the list if the screen was opened for that. It waits for the list, or a product that is there
 * already would be added twice; and it forgets the request, or coming back would add another.
 */
export function useAddOnArrival({ product, listId, listSubType }: AddOnArrival) {
  const navigation = useNavigation();
  const { params } = useRoute();
  const { addItemToList } = (params ?? {}) as { addItemToList?: boolean };
  const list = { listId, listSubType };
  const { technicalArticleNumber } = product;
  const line = useShoppingListItem({ ...list, technicalArticleNumber });
  const item = line.is === 'some' ? line.value : undefined;
  const isListKnown = Boolean(listId) && (line.is === 'some' || line.is === 'none');
  const { createListItem, uncheckListItem } = useShoppingListItemsActions(list);

  useEffect(() => {
    if (!addItemToList || !isListKnown) return;
    navigation.setParams({ addItemToList: undefined } as never);
    if (!item) createListItem({ variables: { product }, tracking: DETAIL_TRACKING });
    else uncheckListItem({ variables: { item, isSwipeAction: false }, tracking: DETAIL_TRACKING });
  }, [addItemToList, createListItem, isListKnown, item, navigation, product, uncheckListItem]);
}
