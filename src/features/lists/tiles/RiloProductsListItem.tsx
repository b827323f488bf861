/*
 * Looks up the product on the Rilo list through useProductOnList and passes the item found and the
 * tile props to RiloProductTile.
 */
import { memo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { RiloProductTile } from './RiloProductTile';
import { type ProductsListItemProps, useProductOnList } from './useProductOnList';

/** The same for the second brand. */
export const RiloProductsListItem = memo(function RiloProductsListItem(
  props: ProductsListItemProps,
) {
  const { item, tileProps } = useProductOnList(ListSubType.Rilo, props);
  return <RiloProductTile {...tileProps} productInRiloList={item} />;
});
