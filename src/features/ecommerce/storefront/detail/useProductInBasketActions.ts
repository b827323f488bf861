import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { OrderUnit } from '@/api/schema';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getShownBasket, usePektoBasket } from '@/features/ecommerce/basket';
import { usePektoBasketActions } from '@/features/ecommerce/toBasket';
import type { ChangeMethod, YeltoProduct } from '@/features/products';
import { getPektoProductDefaultQuantity } from '../domain/defaultQuantity';
import { useAmendedOrderConfirmation } from './useAmendedOrderConfirmation';

const TRACKING = { productList: 'detail screen', productPosition: 0 };

/** What the product's page does to the basket. */
export function useProductInBasketActions(product: YeltoProduct) {
  // Open while the customer chooses in which unit to add.
  const [isChoosingUnit, setIsChoosingUnit] = useState(false);
  const closeUnitChoice = useCallback(() => setIsChoosingUnit(false), []);
  const { handleAddItemToBasket, handleUpdateItemInBasket, handleDeleteItemFromBasket } =
    usePektoBasketActions({ onErrorAddToBasket: closeUnitChoice });
  const findLine = () =>
    getShownBasket()?.pektoBasket?.items?.find(({ productId }) => productId === product.id);

  const setAmount = (quantity: number, orderUnit: OrderUnit, cartMethod: ChangeMethod) => {
    const amount = { quantity, orderUnit, tracking: { ...TRACKING, cartMethod } };
    const line = findLine();
    if (line) handleUpdateItemInBasket({ productInBasket: line, ...amount });
    else handleAddItemToBasket({ productItem: product, ...amount });
    closeUnitChoice();
  };
  const addUsualAmount = useLatestCallback(() => {
    const [orderUnit] = product.orderUnits ?? [];
    if (orderUnit) setAmount(getPektoProductDefaultQuantity(product), orderUnit, 'click: button');
  });
  const { handleOnDelete } = useAmendedOrderConfirmation({
    onDelete() {
      const line = findLine();
      if (line) {
        handleDeleteItemFromBasket({
          productInBasket: line,
          tracking: { ...TRACKING, cartMethod: 'click: trashcan' },
        });
      }
    },
  });
  useAddOnArrival(product, addUsualAmount);

  return {
    isChoosingUnit,
    closeUnitChoice,
    setAmount,
    add: () => (product.orderUnits?.length === 1 ? addUsualAmount() : setIsChoosingUnit(true)),
    remove: handleOnDelete,
  };
}

/**
 * Adds the product if the screen was opened for that. It waits for the basket, or a product that is there already
 * would be added twice; and it forgets the request, or coming back would add another.
 */
function useAddOnArrival(product: YeltoProduct, add: () => void) {
  const navigation = useNavigation();
  const { addItemToBasket } = (useRoute().params ?? {}) as { addItemToBasket?: boolean };
  const { pektoBasket } = usePektoBasket();
  const isInBasket = pektoBasket?.items?.some(({ productId }) => productId === product.id);
  useEffect(() => {
    if (!addItemToBasket || isInBasket === undefined) return;
    navigation.setParams({ addItemToBasket: undefined } as never);
    if (!isInBasket && product.isAvailable) add();
  }, [add, addItemToBasket, isInBasket, navigation, product.isAvailable]);
}
