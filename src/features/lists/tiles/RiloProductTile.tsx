/*
 * The Rilo counterpart of the Dkm tile: it builds the model from the product and leaves drawing
 * and list actions to StoreBrandTile, with the sub type fixed after the spread.
 */
import { memo, useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { RiloTransversalYeltoBasicProduct } from '@/features/products';
import type { ShoppingListItem } from '../domain/listTypes';
import { StoreBrandTile } from './StoreBrandTile';
import type { StoreBrandTileProps } from './storeBrandTileProps';

export type RiloProductTileProps = StoreBrandTileProps & {
  productInRiloList?: ShoppingListItem | null;
};

/** A product of the second brand, and how much of it is on that brand's list. */
export const RiloProductTile = memo(function RiloProductTile({
  productInRiloList,
  ...props
}: RiloProductTileProps) {
  const { product } = props;
  // Rebuilt only for another product object, so a caller that makes a new one each time loses the
  // benefit.
  const model = useMemo(
    () => RiloTransversalYeltoBasicProduct.fromProductSearchItem(product),
    [product],
  );
  return (
    <StoreBrandTile
      {...props}
      listSubType={ListSubType.Rilo}
      model={model}
      listItem={productInRiloList}
    />
  );
});
