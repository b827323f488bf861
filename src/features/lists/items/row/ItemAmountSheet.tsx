/*
 * Opens the amount sheet for one item and turns its events into row actions. Shortly after
 * mounting it asks for the row to be scrolled into view, once the row has had time to grow.
 */
import { useEffect, useEffectEvent } from 'react';
import { OrderUnit, Unit } from '@/api/schema/enums';
import {
  mapUnitToOrderUnit,
  ShopsProductActionSheet,
  type ShopsProductActionSheetProps,
} from '@/features/products';
import type { ShoppingListItem } from '../../domain/listTypes';
import type { RowActions } from './useRowActions';

/**
 * Reveal is optional: without it the sheet works the same, and the timer below does nothing.
 */
export type AmountActions = Pick<RowActions, 'changeAmount' | 'remove' | 'stopEditing'> &
  Partial<Pick<RowActions, 'reveal'>>;

type Props = Pick<ShopsProductActionSheetProps, 'orderUnits' | 'offers'> & {
  item: ShoppingListItem;
  actions: AmountActions;
};

/** How much of it is to be bought. */
export function ItemAmountSheet({ item, actions, ...props }: Props) {
  // Without a product the sheet starts at 1, and in pieces if the unit maps to nothing. A quantity
  // of 0 would be kept.
  const { product } = item;
  // Reads the item and actions of the latest render, so the effect can run on mounting alone.
  const reveal = useEffectEvent(() => actions.reveal?.(item));
  useEffect(() => {
    // Cleared on unmounting, so a sheet closed within these 100 ms no longer scrolls the list.
    const timer = setTimeout(() => reveal(), UNTIL_MEASURED);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ShopsProductActionSheet
      {...props}
      canChooseUnits={product?.data?.orderUnit === Unit.PieceOrKilogram}
      initialQuantity={product?.quantity ?? 1}
      initialOrderUnit={mapUnitToOrderUnit(product?.unitCode) ?? OrderUnit.Piece}
      onUpdate={(quantity, orderUnit, method) =>
        actions.changeAmount(item, quantity, orderUnit, method)
      }
      onDelete={() => actions.remove(item, false)}
      onClose={actions.stopEditing}
    />
  );
}

/** The row grows with the sheet. */
const UNTIL_MEASURED = 100;
