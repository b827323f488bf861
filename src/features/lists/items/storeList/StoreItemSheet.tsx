/*
 * Gives the amount sheet what it needs to show offers. The brand's own function converts the
 * product, the promotion lines are derived from the result, and both go along with the counted
 * items of the list. For a row of another kind than 'product' nothing is converted, and the sheet
 * gets neither order units nor offers.
 */
import { useMemo } from 'react';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { generatePromotionLines } from '@/features/products';
import { useCountedItems } from '../../data/useCountedItems';
import { type AmountActions, ItemAmountSheet } from '../row/ItemAmountSheet';
import { getRowKind } from './rowKind';
import type { ListBrand } from './listBrands';
import type { ShoppingListItem } from '../../domain/listTypes';

type Props = {
  item: ShoppingListItem;
  brand: ListBrand;
  actions: AmountActions;
  /** Otherwise it is still to come there, and counts alone. */
  isOnList?: boolean;
};

/** The amount, with what a larger one would save. */
export function StoreItemSheet({ item, brand, actions, isOnList = true }: Props) {
  const product = useMemo(
    () => (getRowKind(item) === 'product' ? brand.toProduct(item.product) : undefined),
    [item, brand],
  );
  const promotions = useMemo(() => generatePromotionLines(product), [product]);
  // Runs for an item that isn't on the list too, since a hook can't be called conditionally. The
  // next line drops the result then.
  const counted = useCountedItems(brand.subType);
  const lines = isOnList ? counted : EMPTY_ARRAY;
  return (
    <ItemAmountSheet
      item={item}
      actions={actions}
      orderUnits={product?.orderUnits}
      offers={product && { product, promotions, lines }}
    />
  );
}
