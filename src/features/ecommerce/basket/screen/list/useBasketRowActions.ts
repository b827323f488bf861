/*
 * Gathers what a press or a swipe on a basket row can lead to: details, the amount picker, a
 * change, a removal or alternatives. The line is looked up in the basket at the moment of the
 * press, not taken from what the row was drawn with. Changing, removing and opening the picker
 * stop when there is no such line; opening details and finding alternatives go on without it. The
 * picker's state belongs to the caller and is set through setActiveProductId.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { OrderUnit } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useShowCancelOrderAlert } from '@/features/ecommerce/orders';
import { trackPektoProductClick } from '@/features/ecommerce/storefront';
import type { usePektoBasketActions } from '@/features/ecommerce/toBasket';
import type { YeltoBasicProduct } from '@/features/products';
import { findLine, getShownBasket } from '../../changes/basketAtServer';

export type BasketRow = { product: YeltoBasicProduct; position: number };

type Options = {
  basketActions: ReturnType<typeof usePektoBasketActions>;
  setActiveProductId: (productId: string | undefined) => void;
  /**
   * Turns a removal into a question: the alert about cancelling is shown and the line isn't
   * deleted here.
   */
  isCancelOrder: boolean;
  isHomeDeliverySelected: boolean;
};

/**
 * Derived from the hook, so a new action is known to the rows without a second list to keep up.
 */
export type BasketRowActions = ReturnType<typeof useBasketRowActions>;

/** Fast fingers are ahead of the drawing: the line is looked up when it is pressed. */
const findShownLine = ({ id }: YeltoBasicProduct) => findLine(getShownBasket(), id);

/** What can be done to a row. The same functions for good, so that only the row that changes is drawn again. */
export function useBasketRowActions({
  basketActions,
  setActiveProductId,
  isCancelOrder,
  isHomeDeliverySelected,
}: Options) {
  const navigation = useNavigation();
  const { handleAlert } = useShowCancelOrderAlert();
  // Tracking gets the product with its price; the emptied price is on a copy made for the detail
  // screen, and the row's own product is untouched.
  const open = useLatestCallback(({ product, position }: BasketRow) => {
    trackPektoProductClick({
      list: 'basket',
      product,
      productInBasket: findShownLine(product),
      positionInList: position,
    });
    // What the row shows is the price of the whole line.
    navigation.navigate('PEKTO_PRODUCT_DETAIL_SCREEN', { product: { ...product, price: {} } });
  });
  const openPicker = useLatestCallback(({ product }: BasketRow) => {
    // For a product that is no longer in the basket the press does nothing, so no picker opens on
    // a line that has gone.
    if (findShownLine(product)) setActiveProductId(product.id);
  });
  const closePicker = useLatestCallback(() => setActiveProductId(undefined));
  const change = useLatestCallback(
    (
      { product, position }: BasketRow,
      quantity: number,
      orderUnit: OrderUnit,
      tracking: { cartMethod: string },
    ) => {
      const productInBasket = findShownLine(product);
      if (!productInBasket) return;
      // The caller's tracking is spread last, so a field of the same name there would win over the
      // list and position set here.
      basketActions.handleUpdateItemInBasket({
        productInBasket,
        orderUnit,
        quantity,
        tracking: { productList: 'basket', productPosition: position, ...tracking },
      });
    },
  );
  const remove = useLatestCallback(
    ({ product, position }: BasketRow, cartMethod: string, onKeep?: () => void) => {
      const productInBasket = findShownLine(product);
      if (!productInBasket) return;
      // onKeep goes along as the alert's onClose, which is what lets a swiped row return. In the
      // other branch the line is deleted and onKeep isn't called.
      if (isCancelOrder) handleAlert({ onClose: onKeep, isHomeDeliverySelected });
      else
        basketActions.handleDeleteItemFromBasket({
          productInBasket,
          tracking: { cartMethod, productList: 'basket', productPosition: position },
        });
    },
  );
  const findAlternatives = useLatestCallback(({ product }: BasketRow) =>
    navigation.navigate('PEKTO_PRODUCT_SWAP_SCREEN', {
      product,
      productInBasket: findShownLine(product),
    }),
  );
  // The six functions keep their identity, so this object does too. Rebuilding it on each render
  // would give the memoised rows a new prop and draw them again.
  return useMemo(
    () => ({ open, openPicker, closePicker, change, remove, findAlternatives }),
    [change, closePicker, findAlternatives, open, openPicker, remove],
  );
}
