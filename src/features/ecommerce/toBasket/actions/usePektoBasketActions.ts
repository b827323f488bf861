import { useCallback, useMemo } from 'react';
import type {
  PektoAddProductToBasketMutation,
  PektoUpdateProductFromBasketMutation,
} from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import { isFunction } from '@/app/helpers/functions';
import { isObject } from '@/app/helpers/values';
import { useStore } from '@/app/store/useStore';
import {
  addProduct,
  type CartTracking,
  changeLine,
  findPositionInBasket,
  getShownBasket,
  getShownContext,
  type ProductInBasket,
  usePektoErrorAddingProductAlert,
  usePektoErrorUpdatingProductAlert,
  useShowOrderLimitExceededToast,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { haptics } from '@/platform/haptics';
import { useAddProductToast } from './useAddProductToast';
import { useHandoverNavigation } from './useHandoverNavigation';
import { usePektoBasketOrAmendBottomSheet } from './usePektoBasketOrAmendBottomSheet';

type Added = NonNullable<PektoAddProductToBasketMutation['pektoAddProductToBasket']>;
type Updated = NonNullable<PektoUpdateProductFromBasketMutation['pektoUpdateProductFromBasket']>;

export type PektoBasketActionsOptions = {
  /** Prices are on the screen: the server counts them again with each change. */
  shouldUpdateBasketPrice?: boolean;
  onErrorAddToBasket: () => void;
  onAddToBasketSuccess?: (added: Added) => void;
  onUpdateBasketSuccess?: (updated: Updated) => void;
};

export type AddToBasket = {
  productItem: YeltoBasicProduct;
  orderUnit: OrderUnit;
  quantity: number;
  tracking: CartTracking;
  /** It is on its way. */
  onSuccessAddToBasket?: () => void;
};

export type UpdateInBasket = {
  productInBasket: ProductInBasket;
  orderUnit: OrderUnit;
  quantity: number;
  tracking: CartTracking;
};

/**
 * The one way into the basket, for every screen that shows products of the web shop. All of it shows at once; what the
 * server refuses is taken back, and the customer hears why.
 */
export function usePektoBasketActions({
  shouldUpdateBasketPrice = false,
  onErrorAddToBasket,
  onAddToBasketSuccess,
  onUpdateBasketSuccess,
}: PektoBasketActionsOptions) {
  const showErrorAddingProductAlert = usePektoErrorAddingProductAlert(useHandoverNavigation());
  const { setUpdateBasketUserError, showErrorUpdatingProductAlert } =
    usePektoErrorUpdatingProductAlert();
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

  const handleUpdated = useCallback(
    (updated: Updated | undefined) => {
      if (!updated) return;
      onUpdateBasketSuccess?.(updated);
      if (updated.orderLimit?.hasExceeded) showOrderLimitExceededToast();
    },
    [onUpdateBasketSuccess, showOrderLimitExceededToast],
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

  /** The new product first: should it be refused, the old one is still there. */
  const handleSwapItemFromBasket = useCallback(
    async ({
      productInBasket,
      productItem,
    }: {
      productInBasket: ProductInBasket;
      productItem: YeltoBasicProduct;
    }) => {
      if (!getShownBasket()?.pektoBasket) return;
      const tracking: CartTracking = {
        cartMethod: 'click: button',
        productList: 'swap screen',
        productPosition: findPositionInBasket(productInBasket.productId),
      };
      const amount = chooseAmount(productInBasket, productItem);
      try {
        const { answer } = addProduct({ product: productItem, tracking, ...amount });
        handleAdded(await answer);
      } catch (error) {
        if (isFirstTold(error)) showErrorAddingProductAlert(error);
        throw error;
      }
      await remove(productInBasket, tracking);
    },
    [handleAdded, remove, showErrorAddingProductAlert],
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

  return useMemo(
    () => ({
      handleAddItemToBasket,
      handleUpdateItemInBasket,
      handleDeleteItemFromBasket,
      handleSwapItemFromBasket,
      handleBatchDeleteItemsFromBasket,
      isRequestingAmendOrder,
    }),
    [
      handleAddItemToBasket,
      handleBatchDeleteItemsFromBasket,
      handleDeleteItemFromBasket,
      handleSwapItemFromBasket,
      handleUpdateItemInBasket,
      isRequestingAmendOrder,
    ],
  );
}

const told = new WeakSet<object>();

/** A refused product takes the changes of its amount along, with the same error: one message is enough. */
function isFirstTold(error: unknown): boolean {
  if (!isObject(error)) return true;
  const isFirst = !told.has(error);
  told.add(error);
  return isFirst;
}

/** As much of the other product as there was of this one, if it comes in that unit. */
const chooseAmount = (
  { orderUnit, quantity }: ProductInBasket,
  { orderUnits }: YeltoBasicProduct,
) =>
  !orderUnits?.length || orderUnits.includes(orderUnit)
    ? { orderUnit, quantity }
    : { orderUnit: orderUnits[0]!, quantity: 1 };
