/*
 * Draws one advertised product as a row, with the press that opens it and, if it is unavailable,
 * one that looks for alternatives.
 */
import { memo } from 'react';
import { DKMProductsListItem, type ListableProduct } from '@/features/lists';
import { useOpenDKMProduct } from '@/features/products';

type Props = {
  item: ListableProduct;
  index: number;
  listId: string;
  onFindAlternatives: (item: ListableProduct) => void;
};

const TRACKING = { list: 'promotions' };

export const DKMProductsByAdScreenItem = memo(function DKMProductsByAdScreenItem({
  item,
  index,
  listId,
  onFindAlternatives,
}: Props) {
  const openProduct = useOpenDKMProduct(TRACKING);
  // Only an explicit false counts as missing: a product whose availability is undefined or null is
  // treated as available.
  const isMissing = item.isAvailable === false;
  return (
    <DKMProductsListItem
      product={item}
      index={index}
      listId={listId}
      tracking={TRACKING}
      isAvailableProduct={!isMissing}
      onPressFindAlternatives={isMissing ? () => onFindAlternatives(item) : undefined}
      onItemPress={openProduct}
    />
  );
});
