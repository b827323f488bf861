import { useCallback } from 'react';
import { useSendOperation } from '@/app/cache/useRequest';
import { getBasketContextDocument, getPektoBasketDocument } from '@/features/ecommerce/basket';
import { toShownOrder } from './shownOrder';

/** Asks the server which order the basket is now. */
export function useReadOrder() {
  const request = useSendOperation();
  return useCallback(async () => {
    const [basket, context] = await Promise.all([
      request(getPektoBasketDocument, {}),
      request(getBasketContextDocument, {}),
    ]);
    return toShownOrder(basket, context);
  }, [request]);
}
