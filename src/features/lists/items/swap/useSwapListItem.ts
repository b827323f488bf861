import { useNavigation } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '@/ui/toasts/useToast';
import { useShoppingListItemsActions } from '../../actions/useShoppingListItemsActions';
import { useShoppingListItems, useShoppingListSubType } from '../../data/shoppingList';
import type { ListableProduct } from '../../domain/listableProduct';
import { getListItem } from '../../domain/listItems';
import type { ShoppingListItem } from '../../domain/listTypes';
import { replaceItem } from './replaceItem';

const TRACKING = { list: 'swap screen' };

/** Puts a product in the place of an item, and goes back to the list, which shows it. */
export function useSwapListItem({ listId }: { listId?: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { listSubType = ListSubTypeV2.Dkm } = useShoppingListSubType({ listId });
  const { items } = useShoppingListItems({ listId });
  const { deleteListItem, swapListItem } = useShoppingListItemsActions({ listId, listSubType });

  const findOnList = (product: ListableProduct) =>
    getListItem({ listItems: items, id: product.technicalArticleNumber });

  function swap(item: ShoppingListItem, product: ListableProduct) {
    // It would stand there twice.
    const duplicate = findOnList(product);
    if (duplicate) {
      deleteListItem({ variables: { item: duplicate, isSwipeAction: false }, tracking: TRACKING });
    }
    swapListItem({
      variables: { swappedItem: replaceItem(item, product), deletedListItem: duplicate },
      tracking: TRACKING,
    });
    // The removal's own toast can take it back, so it stays.
    if (!duplicate) {
      showToast({
        text: t(
          item.product?.technicalArticleNumber
            ? 'dkm:Global.ToastSuccessMessage.ProductReplaced'
            : 'dkm:Global.ToastSuccessMessage.ItemConvertedToSKU',
        ),
        tracking: { topic: 'your text item was replaced by a product' },
      });
    }
    navigation.goBack();
  }
  return { findOnList, swap };
}
