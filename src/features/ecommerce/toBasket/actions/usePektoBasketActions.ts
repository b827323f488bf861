import { useCallback, useMemo } from 'react';
import {
  type CartTracking,
  findPositionInBasket,
  getShownBasket,
  type ProductInBasket,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { chooseAmount } from './chooseAmount';
import { type AddToBasketOptions, useAddToBasket } from './useAddToBasket';
import { type ChangeInBasketOptions, useChangeInBasket } from './useChangeInBasket';

type Swap = { productInBasket: ProductInBasket; productItem: YeltoBasicProduct };

/**
 * The one way into the basket, for every screen that shows products of the web shop. All of it shows at once; what the
 * server refuses is taken back, and the customer hears why.
 */
export function usePektoBasketActions(options: AddToBasketOptions & ChangeInBasketOptions) {
  const { handleAddItemToBasket, addSilently, isRequestingAmendOrder } = useAddToBasket(options);
  const {
    handleUpdateItemInBasket,
    handleDeleteItemFromBasket,
    handleBatchDeleteItemsFromBasket,
    remove,
  } = useChangeInBasket(options);

  /** The new product first: should it be refused, the old one is still there. */
  const handleSwapItemFromBasket = useCallback(
    async ({ productInBasket, productItem }: Swap) => {
      if (!getShownBasket()?.pektoBasket) return;
      const tracking: CartTracking = {
        cartMethod: 'click: button',
        productList: 'swap screen',
        productPosition: findPositionInBasket(productInBasket.productId),
      };
      const amount = chooseAmount(productInBasket, productItem);
      await addSilently({ product: productItem, tracking, ...amount });
      await remove(productInBasket, tracking);
    },
    [addSilently, remove],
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
