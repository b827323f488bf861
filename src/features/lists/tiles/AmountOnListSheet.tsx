/*
 * Connects the quantity sheet for products with a shopping list. The sheet starts from the
 * quantity and unit of the list item, if there is one, and its answer goes out through onUpdate,
 * onCreate or onDelete. Units are translated between the list's and the sheet's in both
 * directions.
 */
import { useMemo } from 'react';
import {
  generatePromotionLines,
  mapOrderUnitToUnit,
  mapUnitToOrderUnit,
  ShopsProductActionSheet,
  type YeltoBasicProduct,
} from '@/features/products';
import { type BrandListSubType, useCountedItems } from '../data/useCountedItems';
import type { ShoppingListItem } from '../domain/listTypes';
import type { StoreBrandTileProps } from './storeBrandTileProps';

type Props = Pick<
  StoreBrandTileProps,
  'product' | 'direction' | 'rounded' | 'onCreate' | 'onUpdate' | 'onDelete'
> & {
  listSubType: BrandListSubType;
  /** The product as tiles show it. */
  model: YeltoBasicProduct;
  /**
   * Decides what an answer means: with an item it is changed or deleted, without one a quantity
   * creates it and a deletion does nothing.
   */
  listItem?: ShoppingListItem | null;
  canChooseUnits: boolean;
  onClose: () => void;
};

/** Lies over a tile to say how much of its product is on the list. */
export function AmountOnListSheet({
  listSubType,
  product,
  model,
  listItem,
  canChooseUnits,
  direction,
  rounded,
  onCreate,
  onUpdate,
  onDelete,
  onClose,
}: Props) {
  // Each call gives the second price a new id.
  const promotions = useMemo(() => generatePromotionLines(model), [model]);
  // The items already counted for this brand's list, passed along with the promotions as part of
  // the offers.
  const lines = useCountedItems(listSubType);
  return (
    <ShopsProductActionSheet
      orderUnits={model.orderUnits}
      canChooseUnits={canChooseUnits}
      initialQuantity={listItem?.product?.quantity}
      initialOrderUnit={mapUnitToOrderUnit(listItem?.product?.unitCode)}
      offers={{ promotions, product: model, lines }}
      promotionsVariant={direction}
      direction={direction}
      rounded={rounded}
      onClose={onClose}
      onDelete={() => listItem && onDelete({ item: listItem, isSwipeAction: false })}
      onUpdate={(quantity, orderUnit, list_method) => {
        // Back from the sheet's order unit to the unit that list items carry.
        const line = { quantity, unit: mapOrderUnitToUnit(orderUnit) };
        // Only a change passes on list_method; creating takes the product, quantity and unit
        // alone.
        if (listItem)
          onUpdate({ tracking: { list_method }, variables: { item: listItem, ...line } });
        else onCreate({ product, ...line });
      }}
    />
  );
}
