/*
 * Turns a product and its basket line into the props of the general amount sheet. The promotions
 * pass through three steps: those for the handover, then the second price joined to them, then the
 * lines that belong to the result. What isn't handled here goes on to the sheet untouched.
 */
import { useMemo } from 'react';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import {
  promotionsIncludingPrice2,
  ShopsProductActionSheet,
  type ShopsProductActionSheetProps,
  type YeltoBasicProduct,
} from '@/features/products';
import { useLinesBesideProduct } from '../promotions/useLinesBesideProduct';
import { usePromotionsAtHandover } from '../promotions/usePromotionsAtHandover';

type Props = Pick<
  ShopsProductActionSheetProps,
  'direction' | 'rounded' | 'onUpdate' | 'onDelete' | 'onClose'
> & {
  product: YeltoBasicProduct;
  productInBasket?: PektoBasketItem | null;
  /**
   * Leaves out the second price too, as it is shown as one of the promotions.
   */
  hidePromotions: boolean;
};

/** Lies over a tile to say how much of its product is in the basket. */
export function AmountInBasketSheet({
  product,
  productInBasket,
  hidePromotions,
  direction,
  ...sheet
}: Props) {
  const { orderUnits, packSize, price2 } = product;
  const promotions = usePromotionsAtHandover(product.promotions);
  // Each call gives the second price a new id.
  const shownPromotions = useMemo(
    () =>
      hidePromotions
        ? []
        : promotionsIncludingPrice2({ promotions, price2, price2Position: 'bottom' }),
    [hidePromotions, price2, promotions],
  );
  // Built from the shown promotions, so hidden ones aren't passed on here either.
  const lines = useLinesBesideProduct({ id: product.id, promotions: shownPromotions });
  // With one order unit or none there is nothing to choose. Without a basket line the sheet gets
  // no initial quantity or unit.
  return (
    <ShopsProductActionSheet
      {...sheet}
      orderUnits={orderUnits}
      packSize={packSize}
      canChooseUnits={(orderUnits?.length ?? 0) > 1}
      initialQuantity={productInBasket?.quantity}
      initialOrderUnit={productInBasket?.orderUnit}
      offers={{ promotions: shownPromotions, product, lines }}
      promotionsVariant={direction}
      direction={direction}
    />
  );
}
