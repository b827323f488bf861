import { memo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { DKMProductTile } from './DKMProductTile';
import { type ProductsListItemProps, useProductOnList } from './useProductOnList';

/** A tile that works on the customer's main-brand list and favourites. */
export const DKMProductsListItem = memo(function DKMProductsListItem(props: ProductsListItemProps) {
  const { item, tileProps } = useProductOnList(ListSubType.Dkm, props);
  return <DKMProductTile {...tileProps} productInDkmList={item} />;
});
