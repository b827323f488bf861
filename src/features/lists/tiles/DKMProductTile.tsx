/*
 * Turns a product into its Dkm model and hands it with the matching list item to StoreBrandTile,
 * which the Rilo tile uses too. The fixed props come after the spread, so callers can't override
 * them.
 */
import { memo, useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { DkmTransversalYeltoBasicProduct } from '@/features/products';
import type { ShoppingListItem } from '../domain/listTypes';
import { StoreBrandTile } from './StoreBrandTile';
import type { StoreBrandTileProps } from './storeBrandTileProps';

export type DKMProductTileProps = StoreBrandTileProps & {
  productInDkmList?: ShoppingListItem | null;
};

/** A product of the main brand, and how much of it is on that brand's list. */
export const DKMProductTile = memo(function DKMProductTile({
  productInDkmList,
  ...props
}: DKMProductTileProps) {
  const { product } = props;
  // Keeps the model's identity while the product is the same, so work memoised on it isn't
  // repeated.
  const model = useMemo(() => DkmTransversalYeltoBasicProduct.fromProductItem(product), [product]);
  return (
    <StoreBrandTile
      {...props}
      listSubType={ListSubType.Dkm}
      model={model}
      listItem={productInDkmList}
    />
  );
});
