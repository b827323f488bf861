import { memo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import type { ListableProduct } from '../domain/listableProduct';
import { DKMProductTile, type DKMProductTileProps } from './DKMProductTile';
import { useProductOnList } from './useProductOnList';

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
  const listSubType = ListSubType.Dkm;
  const { item, tileProps } = useProductOnList({ product, listId, listSubType, tracking });
  return (
    <DKMProductTile
      {...props}
      {...tileProps}
      product={product}
      productInDkmList={item}
      scrollIndex={index}
      onPress={() => onItemPress({ product, index })}
    />
  );
});
