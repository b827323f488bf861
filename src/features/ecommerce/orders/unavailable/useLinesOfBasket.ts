import { useMemo } from 'react';
import { type PektoBasketItem, usePektoBasket } from '@/features/ecommerce/basket';

/** Those of the lines that are still in the basket, in the order given. */
export function useLinesOfBasket(
  field: 'productId' | 'orderItemId' | 'name',
  wanted: readonly (string | null | undefined)[],
): PektoBasketItem[] {
  const { basketItems } = usePektoBasket();
  return useMemo(
    () =>
      wanted.flatMap((value) => basketItems.find((line) => value && line[field] === value) ?? []),
    [basketItems, field, wanted],
  );
}
