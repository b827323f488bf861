import { useState } from 'react';
import type { OrderUnit } from '@/api/schema';
import type { ChangeMethod } from './changeMethod';

export type UnitChoiceState = 'pending' | 'success' | 'cancelled';

export type AmountOrderPickerProps = {
  /** None or 0: the product has no quantity yet. */
  currentQuantity?: number | null;
  currentOrderUnit?: OrderUnit | null;
  onUpdate: (quantity: number, orderUnit: OrderUnit, changeMethod: ChangeMethod) => void;
  /** With the quantity that stays, if the choice was cancelled. */
  onChangeOrderUnit?: (state: UnitChoiceState, quantity?: number | null) => void;
};

export function useAmountOrderPicker({
  currentQuantity,
  currentOrderUnit,
  onUpdate,
  onChangeOrderUnit,
}: AmountOrderPickerProps) {
  const [isChangingUnit, setIsChangingUnit] = useState(false);
  return {
    currentQuantity,
    currentOrderUnit,
    isChangingUnit,
    handleChangeUnitPressed() {
      setIsChangingUnit(true);
      onChangeOrderUnit?.('pending');
    },
    /** Three pieces aren't three kilograms: a new unit begins at one. */
    handleChangeOrderUnit(orderUnit: OrderUnit) {
      setIsChangingUnit(false);
      onUpdate(1, orderUnit, 'click: button');
      onChangeOrderUnit?.('success');
    },
    handleCancelChangeOrderUnit() {
      setIsChangingUnit(false);
      onChangeOrderUnit?.('cancelled', currentQuantity);
    },
    handleChangeQuantity(quantity: number, changeMethod: ChangeMethod) {
      if (currentOrderUnit) onUpdate(quantity, currentOrderUnit, changeMethod);
    },
  };
}
