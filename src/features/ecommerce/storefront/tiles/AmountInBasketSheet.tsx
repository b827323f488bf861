import { useMemo } from 'react';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import {
  promotionsIncludingPrice2,
  ShopsProductActionSheet,
  type ShopsProductActionSheetProps,
  type YeltoBasicProduct,
} from '@/features/products';

type Props = Pick<
  ShopsProductActionSheetProps,
  'direction' | 'rounded' | 'onUpdate' | 'onDelete' | 'onClose'
> & {
  product: YeltoBasicProduct;
  productInBasket?: PektoBasketItem | null;
  hidePromotions: boolean;
};

/** Lies over a tile to say how much of its product is in the basket. */
export function AmountInBasketSheet({
  product: { orderUnits, packSize, price2, promotions },
  productInBasket,
  hidePromotions,
  direction,
  ...sheet
}: Props) {
  // Each call gives the second price a new id.
  const shownPromotions = useMemo(
    () =>
      hidePromotions
        ? []
        : promotionsIncludingPrice2({ promotions, price2, price2Position: 'bottom' }),
    [hidePromotions, price2, promotions],
  );
  return (
    <ShopsProductActionSheet
      {...sheet}
      orderUnits={orderUnits}
      packSize={packSize}
      canChooseUnits={(orderUnits?.length ?? 0) > 1}
      initialQuantity={productInBasket?.quantity}
      initialOrderUnit={productInBasket?.orderUnit}
      promotions={shownPromotions}
      promotionsVariant={direction}
      direction={direction}
    />
  );
}
