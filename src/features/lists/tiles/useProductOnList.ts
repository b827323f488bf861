import type { ListSubTypeV2 } from '@/api/schema';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import { useTranslation } from '@/i18n/useTranslation';
import { useShoppingListItemsActions } from '../actions/useShoppingListItemsActions';
import { useShoppingListItem } from '../data/shoppingList';
import type { ListableProduct } from '../domain/listableProduct';
import type { StoreBrandTileProps } from './storeBrandTileProps';

type ProductOnList = {
  product: ListableProduct;
  listId: string;
  listSubType: ListSubTypeV2;
  /** Where the customer found the product. */
  tracking?: { list?: string };
};

type BoundProps = 'isFavorite' | 'onCreate' | 'onUpdate' | 'onDelete' | 'onFavorite';
type AvailabilityProps = 'isAvailableProduct' | 'badge';

/** What ties a tile to a brand's list and to the favourites: the item on the list, and the tile's own properties. */
export function useProductOnList({ product, tracking, ...list }: ProductOnList) {
  const { t } = useTranslation();
  const { technicalArticleNumber, isAvailable } = product;
  const { shoppingListItem: item } = useShoppingListItem({ ...list, technicalArticleNumber });
  const { createListItem, updateListItem, deleteListItem, uncheckListItem } =
    useShoppingListItemsActions(list);
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const tileProps: Pick<StoreBrandTileProps, BoundProps | AvailabilityProps> = {
    // Where no store is asked for, nobody knows.
    ...(isAvailable === false && {
      isAvailableProduct: false,
      badge: { text: t('ProductDetail.Badge.NotAvailable') },
    }),
    isFavorite,
    onCreate(variables) {
      if (!item) createListItem({ variables, tracking });
      else if (item.completedAt)
        uncheckListItem({ variables: { item, isSwipeAction: false }, tracking });
    },
    onUpdate: ({ variables, tracking: { list_method } }) =>
      updateListItem({ variables, tracking: { ...tracking, list_method } }),
    onDelete: (variables) => deleteListItem({ variables, tracking }),
    onFavorite: () => handleToggleFavoriteProduct({ isFavorite, product }),
  };
  return { item, tileProps };
}
