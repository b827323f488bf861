import { useCallback } from 'react';
import type { GetPektoBasketQuery } from '@/api/schema';
import { type Answer, toAnswer } from '@/app/cache/answer';
import type { PektoBasketItem } from '../domain/basketLine';
import { withPromoLine } from '../domain/promoLine';
import { useSelectPektoBasket } from './useSelectPektoBasket';

/** The line of one product. Its reader is drawn again for this line only. */
export function usePektoBasketLine(productId: string | null | undefined): Answer<PektoBasketItem> {
  const select = useCallback(
    ({ pektoBasket }: GetPektoBasketQuery) => {
      const line = pektoBasket?.items?.find((item) => item.productId === productId);
      return line ? withPromoLine(line) : null;
    },
    [productId],
  );
  return toAnswer(useSelectPektoBasket(select));
}
