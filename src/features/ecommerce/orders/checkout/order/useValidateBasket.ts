import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { isAllTaken } from '@/app/cache/changes/wiring';
import { getOrderLimitExceededWarningMessage, getShownBasket } from '@/features/ecommerce/basket';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useShowMinimumValueBottomSheet } from '../sheets/useShowMinimumValueBottomSheet';
import { useShowOrderLimitExceededBottomSheet } from '../sheets/useShowOrderLimitExceededBottomSheet';
import { type BasketToCheck, findObstacle } from './findObstacle';

/** Gives a check that leads the customer to whatever is still to be settled, or says "valid". */
export function useValidateBasket(drawn: BasketToCheck) {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const showMinimumValueBottomSheet = useShowMinimumValueBottomSheet();

  const [isValidating, setIsValidating] = useState(false);

  const leadOn = (basket: BasketToCheck): 'valid' | undefined => {
    switch (findObstacle(basket)) {
      case undefined:
        return 'valid';
      case 'order limit':
        showOrderLimitExceededBottomSheet(basket.orderLimitExceededMessage ?? '');
        return undefined;
      case 'minimum value':
        showMinimumValueBottomSheet({
          minimumOrderValue: basket.minimumOrderValue ?? 0,
          totalPriceWithoutDiscounts: basket.totalPriceWithoutDiscounts ?? 0,
        });
        return undefined;
      case 'time slot':
        showOutcome(() =>
          navigation.navigate('PEKTO_SELECT_HANDOVER_WINDOW_SCREEN', {
            scrollToTimeSlots: true,
            isCheckoutFlowActive: true,
          }),
        );
        return undefined;
      case 'unavailable products':
        showOutcome(() =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
            params: {
              screen: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN',
              params: { productIds: basket.unavailableItems?.map(({ id }) => id) ?? [] },
            },
          }),
        );
        return undefined;
    }
  };

  const validateBasket = async () => {
    setIsValidating(true);
    // An amount that was changed a moment ago can be just what was missing, or too much.
    const isTaken = await isAllTaken();
    setIsValidating(false);
    // The customer reads why, and decides whether to order without it.
    if (!isTaken) return undefined;
    return leadOn({ ...drawn, ...readCounts() });
  };
  return { validateBasket, isValidating };
}

/** What the server has counted by now, also when the screen hasn't been drawn since. */
function readCounts() {
  const basket = getShownBasket()?.pektoBasket;
  return (
    basket && {
      totalPriceWithoutDiscounts: basket.totalPriceWithoutDiscounts,
      orderLimitExceededMessage: getOrderLimitExceededWarningMessage(basket.warnings),
    }
  );
}
