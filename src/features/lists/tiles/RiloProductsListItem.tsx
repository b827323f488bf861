import { memo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import type { DKMProductsListItemProps } from './DKMProductsListItem';
import { RiloProductTile } from './RiloProductTile';
import { useProductOnList } from './useProductOnList';

/** The same for the second brand. */
export const RiloProductsListItem = memo(function RiloProductsListItem({
  product,
  index,
  listId,
  onItemPress,
  tracking,
  ...props
}: DKMProductsListItemProps) {
  const listSubType = ListSubType.Rilo;
  const { item, tileProps } = useProductOnList({ product, listId, listSubType, tracking });
  return (
    <RiloProductTile
      {...props}
      {...tileProps}
      product={product}
      productInRiloList={item}
      scrollIndex={index}
      onPress={() => onItemPress({ product, index })}
    />
  );
});
