import { useCallback } from 'react';
import type { PektoAddProductToBasketMutation } from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import { isFunction } from '@/app/helpers/functions';
import { useStore } from '@/app/store/useStore';
import {
  addProduct,
  type CartTracking,
  getShownBasket,
  getShownContext,
  usePektoErrorAddingProductAlert,
  useShowOrderLimitExceededToast,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { haptics } from '@/platform/haptics';
import { isFirstTold } from './isFirstTold';
import { useAddProductToast } from './useAddProductToast';
import { useHandoverNavigation } from './useHandoverNavigation';
import { usePektoBasketOrAmendBottomSheet } from './usePektoBasketOrAmendBottomSheet';

type Added = NonNullable<PektoAddProductToBasketMutation['pektoAddProductToBasket']>;

export type AddToBasketOptions = {
  /** Prices are on the screen: the server counts them again with each change. */
  shouldUpdateBasketPrice?: boolean;
  onErrorAddToBasket: () => void;
  onAddToBasketSuccess?: (added: Added) => void;
};

type AddToBasket = {
  productItem: YeltoBasicProduct;
  orderUnit: OrderUnit;
  quantity: number;
  tracking: CartTracking;
  /** It is on its way. */
  onSuccessAddToBasket?: () => void;
};

/** Puts products into the basket. Who could still change an order says first whether they go there. */
export function useAddToBasket({
  shouldUpdateBasketPrice = false,
  onErrorAddToBasket,
  onAddToBasketSuccess,
}: AddToBasketOptions) {
  const showErrorAddingProductAlert = usePektoErrorAddingProductAlert(useHandoverNavigation());
  const showOrderLimitExceededToast = useShowOrderLimitExceededToast();
  const { showAddProductToast, hideAddProductToast } = useAddProductToast();
  const { showSelectBasketOrAmendBottomSheet, isRequestingAmendOrder } =
    usePektoBasketOrAmendBottomSheet();

  const handleAdded = useCallback(
    (added: Added | null | undefined) => {
      if (!added) return;
      onAddToBasketSuccess?.(added);
      if (added.orderLimit?.hasExceeded) showOrderLimitExceededToast();
    },
    [onAddToBasketSuccess, showOrderLimitExceededToast],
  );

  const add = useCallback(
    (
      { productItem: product, orderUnit, quantity, tracking, onSuccessAddToBasket }: AddToBasket,
      isTold = false,
    ) => {
      haptics.success();
      const { answer } = addProduct({
        product,
        orderUnit,
        quantity,
        tracking: { ...tracking, cartMethod: tracking.cartMethod ?? 'click: button' },
        shouldUpdateBasketPrice,
      });
      if (!isTold) showAddProductToast();
      answer.then(handleAdded, (error: unknown) => {
        hideAddProductToast();
        if (isFirstTold(error)) showErrorAddingProductAlert(error);
        onErrorAddToBasket();
      });
      if (isFunction(onSuccessAddToBasket)) onSuccessAddToBasket();
    },
    [
      handleAdded,
      hideAddProductToast,
      onErrorAddToBasket,
      shouldUpdateBasketPrice,
      showAddProductToast,
      showErrorAddingProductAlert,
    ],
  );

  const handleAddItemToBasket = useCallback(
    (wanted: AddToBasket) => {
      const context = getShownContext();
      const [amendableOrderId] = context?.amendableOrderIds ?? [];
      const isBasketEmpty = !getShownBasket()?.pektoBasket?.items?.length;
      const { isSelectBasketOrAmendShown } = useStore.getState();
      if (
        amendableOrderId &&
        isBasketEmpty &&
        !context?.isAmendingOrder &&
        !isSelectBasketOrAmendShown
      )
        showSelectBasketOrAmendBottomSheet({
          amendableOrderId,
          onAddProduct: (into) => add(wanted, into === 'reservation'),
        });
      else add(wanted);
    },
    [add, showSelectBasketOrAmendBottomSheet],
  );

  /** Says nothing when it has worked, and fails when it hasn't. */
  const addSilently = useCallback(
    async (wanted: Parameters<typeof addProduct>[0]) => {
      try {
        handleAdded(await addProduct(wanted).answer);
      } catch (error) {
        if (isFirstTold(error)) showErrorAddingProductAlert(error);
        throw error;
      }
    },
    [handleAdded, showErrorAddingProductAlert],
  );

  return { handleAddItemToBasket, addSilently, isRequestingAmendOrder };
}
