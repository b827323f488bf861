import { useMemo } from 'react';
import { usePektoBasket } from '@/features/ecommerce/basket';
import { type CountedLine, countLine, type YeltoBasicProduct } from '@/features/products';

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
        .map(({ productId: id, conversionFactor: packSize, quantity, orderUnit, totalPrice }) => {
          const product = products.find((each) => each.id === id);
          return {
            ...countLine({ ...product, id, packSize }, quantity, orderUnit),
            promotionIds: [promotionId],
            Amount: totalPrice ?? 0,
          };
        }),
    [basketItems, productIds, products, promotionId],
  );
}
