/*
 * Binds a row of a product list to the customer's list and favourites. It reads the item by
 * article number and wraps the list's actions in the callbacks a tile expects, adding the list's
 * `tracking` to those that change the list. The caller gets the finished tile properties together
 * with the item.
 */
import type { ListSubTypeV2 } from '@/api/schema';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import { useTranslation } from '@/i18n/useTranslation';
import { useShoppingListItemsActions } from '../actions/useShoppingListItemsActions';
import { useShoppingListItem } from '../data/shoppingList';
import type { ListableProduct } from '../domain/listableProduct';
import type { StoreBrandTileProps } from './storeBrandTileProps';

/**
 * Filled in by the hook itself, so a row can't pass them.
 */
type BoundProps =
  | 'isFavorite'
  | 'onCreate'
  | 'onUpdate'
  | 'onDelete'
  | 'onFavorite'
  | 'onPress'
  | 'scrollIndex';

export type ProductsListItemProps = Omit<StoreBrandTileProps, BoundProps> & {
  index: number;
  listId: string;
  onItemPress: (row: { product: ListableProduct; index: number }) => void;
  /** Where the customer found the product. */
  tracking?: { list?: string };
};

/** What ties a tile to a brand's list and to the favourites: the item on the list, and the tile's own properties. */
export function useProductOnList(
  listSubType: ListSubTypeV2,
  { index, listId, onItemPress, tracking, ...props }: ProductsListItemProps,
) {
  const { t } = useTranslation();
  const { product } = props;
  const { technicalArticleNumber, isAvailable } = product;
  const list = { listId, listSubType };
  const line = useShoppingListItem({ ...list, technicalArticleNumber });
  // While the list isn't known a press waits for it.
  const item = line.is === 'some' ? line.value : undefined;
  const { createListItem, updateListItem, deleteListItem, uncheckListItem } =
    useShoppingListItemsActions(list);
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  // The order matters: the row's own props come first, so that for an unavailable product the flag
  // and the badge set here win.
  const tileProps: StoreBrandTileProps = {
    ...props,
    // Where no store is asked for, nobody knows.
    ...(isAvailable === false && {
      isAvailableProduct: false,
      badge: { text: t('ProductDetail.Badge.NotAvailable') },
    }),
    scrollIndex: index,
    isFavorite,
    onPress: () => onItemPress({ product, index }),
    // Three cases: no item creates one, a ticked item loses its tick, and an item that is still
    // open is left as it is. Unticking passes the item itself, not the amount from the tile.
    onCreate(variables) {
      // After a failed load `item` is undefined, so the same press retries the load and also goes
      // on to create.
      if (line.is === 'failed') line.retry();
      if (!item) createListItem({ variables, tracking });
      else if (item.completedAt)
        uncheckListItem({ variables: { item, isSwipeAction: false }, tracking });
    },
    // The tile knows how the amount was changed, the list where the product was found; the event
    // needs both.
    onUpdate: ({ variables, tracking: { list_method } }) =>
      updateListItem({ variables, tracking: { ...tracking, list_method } }),
    onDelete: (variables) => deleteListItem({ variables, tracking }),
    onFavorite: () => handleToggleFavoriteProduct({ isFavorite, product }),
  };
  // The item goes beside the properties because `StoreBrandTileProps` has no place for it;
  // `StoreBrandTile` takes it as `listItem`.
  return { item, tileProps };
}
