import { memo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import { useShoppingListItemsActions } from '../actions/useShoppingListItemsActions';
import { useShoppingListItem } from '../data/shoppingList';
import type { ListableProduct } from '../domain/listableProduct';
import { DKMProductTile, type DKMProductTileProps } from './DKMProductTile';

type BoundProps =
  | 'product'
  | 'productInDkmList'
  | 'isFavorite'
  | 'onCreate'
  | 'onUpdate'
  | 'onDelete'
  | 'onFavorite'
  | 'onPress'
  | 'scrollIndex';

export type DKMProductsListItemProps = Omit<DKMProductTileProps, BoundProps> & {
  product: ListableProduct;
  index: number;
  listId: string;
  onItemPress: (row: { product: ListableProduct; index: number }) => void;
  /** Where the customer found the product. */
  tracking?: { list?: string };
};

/** A tile that works on the customer's main-brand list and favourites. */
export const DKMProductsListItem = memo(function DKMProductsListItem({
  product,
  index,
  listId,
  onItemPress,
  tracking,
  ...props
}: DKMProductsListItemProps) {
  const { technicalArticleNumber } = product;
  const list = { listId, listSubType: ListSubType.Dkm };
  const { shoppingListItem: item } = useShoppingListItem({ ...list, technicalArticleNumber });
  const { createListItem, updateListItem, deleteListItem, uncheckListItem } =
    useShoppingListItemsActions(list);
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  return (
    <DKMProductTile
      {...props}
      product={product}
      productInDkmList={item}
      isFavorite={isFavorite}
      scrollIndex={index}
      onCreate={(variables) => {
        if (!item) createListItem({ variables, tracking });
        else if (item.completedAt)
          uncheckListItem({ variables: { item, isSwipeAction: false }, tracking });
      }}
      onUpdate={({ variables, tracking: { list_method } }) =>
        updateListItem({ variables, tracking: { ...tracking, list_method } })
      }
      onDelete={(variables) => deleteListItem({ variables, tracking })}
      onFavorite={() => handleToggleFavoriteProduct({ isFavorite, product })}
      onPress={() => onItemPress({ product, index })}
    />
  );
});
