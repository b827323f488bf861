import { useMemo } from 'react';
import { DkmTransversalYeltoBasicProduct, generatePromotionLines } from '@/features/products';
import { ItemAmountSheet } from '../row/ItemAmountSheet';
import { getRowKind } from './rowKind';
import type { StoreListItemProps } from './StoreListItem';

/** The amount, with what a larger one would save. */
export function StoreItemSheet({ item, brand, actions }: Omit<StoreListItemProps, 'showPrice'>) {
  const { data } = item.product ?? {};
  const isProduct = getRowKind(item) === 'product';
  const promotions = useMemo(
    () =>
      isProduct && data
        ? generatePromotionLines(DkmTransversalYeltoBasicProduct.fromProductItem(data))
        : undefined,
    [isProduct, data],
  );
  return (
    <ItemAmountSheet
      item={item}
      actions={actions}
      orderUnits={isProduct ? brand.toProduct(item.product)?.orderUnits : undefined}
      promotions={promotions}
    />
  );
}
