import { useMemo } from 'react';
import { DkmTransversalYeltoBasicProduct, generatePromotionLines } from '@/features/products';
import { type AmountActions, ItemAmountSheet } from '../row/ItemAmountSheet';
import { getRowKind } from './rowKind';
import type { ListBrand } from './listBrands';
import type { ShoppingListItem } from '../../domain/listTypes';

type Props = { item: ShoppingListItem; brand: ListBrand; actions: AmountActions };

/** The amount, with what a larger one would save. */
export function StoreItemSheet({ item, brand, actions }: Props) {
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
