import { useCallback } from 'react';
import type { PektoUpdateProductFromBasketMutation } from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import {
  type CartTracking,
  changeLine,
  findPositionInBasket,
  getShownBasket,
  getShownContext,
  type ProductInBasket,
  usePektoErrorUpdatingProductAlert,
  useShowOrderLimitExceededToast,
} from '@/features/ecommerce/basket';
import { isFirstTold } from './isFirstTold';

type Updated = NonNullable<PektoUpdateProductFromBasketMutation['pektoUpdateProductFromBasket']>;

export type ChangeInBasketOptions = {
  /** Prices are on the screen: the server counts them again with each change. */
  shouldUpdateBasketPrice?: boolean;
  onUpdateBasketSuccess?: (updated: Updated) => void;
};

type UpdateInBasket = {
  productInBasket: ProductInBasket;
  orderUnit: OrderUnit;
  quantity: number;
  tracking: CartTracking;
};

/** Changes how much of a product is in the basket, and takes it out. */
export function useChangeInBasket({
  shouldUpdateBasketPrice = false,
  onUpdateBasketSuccess,
}: ChangeInBasketOptions) {
  const { setUpdateBasketUserError, showErrorUpdatingProductAlert } =
    usePektoErrorUpdatingProductAlert();
  const showOrderLimitExceededToast = useShowOrderLimitExceededToast();

  const handleUpdated = useCallback(
    (updated: Updated | undefined) => {
      if (!updated) return;
      onUpdateBasketSuccess?.(updated);
      if (updated.orderLimit?.hasExceeded) showOrderLimitExceededToast();
    },
    [onUpdateBasketSuccess, showOrderLimitExceededToast],
  );

  const change = useCallback(
    (line: ProductInBasket, amount: Parameters<typeof changeLine>[1]) => {
      const { answer, update } = changeLine(line, {
        ...amount,
        shouldUpdateBasketPrice,
        isHeld: true,
      });
      answer.then(
        (reply) => handleUpdated(reply?.updated),
        (error: unknown) => {
          if (isFirstTold(error)) showErrorUpdatingProductAlert(error, update);
        },
      );
    },
    [handleUpdated, shouldUpdateBasketPrice, showErrorUpdatingProductAlert],
  );

  const handleUpdateItemInBasket = useCallback(
    ({ productInBasket, orderUnit, quantity, tracking }: UpdateInBasket) =>
      change(productInBasket, {
        orderUnit,
        quantity,
        shouldCheckPrinceIncrease: getShownContext()?.isAmendingOrder ?? false,
        tracking: { ...tracking, cartMethod: tracking.cartMethod ?? 'click: +/-' },
      }),
    [change],
  );

  const handleDeleteItemFromBasket = useCallback(
    ({ productInBasket, tracking }: Pick<UpdateInBasket, 'productInBasket' | 'tracking'>) =>
      change(productInBasket, {
        quantity: 0,
        tracking: { ...tracking, cartMethod: tracking.cartMethod ?? 'click: button' },
      }),
    [change],
  );

  /** Fails when the line stays. */
  const remove = useCallback(
    async (line: ProductInBasket, tracking: CartTracking) => {
      try {
        const { answer } = changeLine(line, {
          quantity: 0,
          tracking,
          shouldUpdateBasketPrice,
          isSilent: true,
        });
        handleUpdated((await answer)?.updated);
      } catch (error) {
        if (isFirstTold(error)) setUpdateBasketUserError(error);
        throw error;
      }
    },
    [handleUpdated, setUpdateBasketUserError, shouldUpdateBasketPrice],
  );

  const handleBatchDeleteItemsFromBasket = useCallback(
    async ({ productsInBasket }: { productsInBasket: readonly ProductInBasket[] }) => {
      if (!getShownBasket()?.pektoBasket) return;
      const positions = productsInBasket.map(({ productId }) => findPositionInBasket(productId));
      await Promise.all(
        productsInBasket.map((line, index) =>
          remove(line, {
            cartMethod: 'click: button',
            productList: 'basket',
            productPosition: positions[index],
          }),
        ),
      );
    },
    [remove],
  );

  return {
    handleUpdateItemInBasket,
    handleDeleteItemFromBasket,
    handleBatchDeleteItemsFromBasket,
    remove,
  };
}
