import { useMemo } from 'react';
import { countBasketLine, usePektoBasket } from '@/features/ecommerce/basket';
import type { CountedLine, YeltoBasicProduct } from '@/features/products';

export type PromotedProducts = {
  promotionId: string;
  productIds: readonly string[];
  /** Those that have come: what is sold by weight says what a piece weighs. */
  products: readonly YeltoBasicProduct[];
};

/** What the basket holds of a promotion's products. */
export function useLinesInPromotion({
  promotionId,
  productIds,
  products,
}: PromotedProducts): CountedLine[] {
  const { basketItems } = usePektoBasket();
  return useMemo(
    () =>
      basketItems
        .filter(({ productId }) => productIds.includes(productId))
        .map((line) =>
          countBasketLine(
            line,
            [promotionId],
            products.find(({ id }) => id === line.productId),
          ),
        ),
    [basketItems, productIds, products, promotionId],
  );
}
